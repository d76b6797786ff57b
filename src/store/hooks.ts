import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** Select as little as possible: the component renders again whenever the selected value changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
