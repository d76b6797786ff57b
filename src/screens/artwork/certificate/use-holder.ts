import { useAppSelector } from '@/store/hooks';

/** The name on a certificate: that of the current user. */
export const useHolder = () =>
  useAppSelector(({ userData: { first_name, last_name } }) =>
    [first_name, last_name].filter(Boolean).join(' '),
  );
