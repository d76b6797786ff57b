import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** Take the smallest piece that the screen shows: it renders again whenever that piece changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
