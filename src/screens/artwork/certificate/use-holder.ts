import { useAppSelector } from '@/store/hooks';

/** To whom a certificate is issued: the person who looks at it. */
export const useHolder = () =>
  useAppSelector(({ userData: { first_name, last_name } }) =>
    [first_name, last_name].filter(Boolean).join(' '),
  );
