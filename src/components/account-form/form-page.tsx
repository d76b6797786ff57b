import type { ReactNode } from 'react';

import { FormScreen } from '../form/form-screen';
import { AuthHeader } from '../header/auth-header';

interface FormPageProps {
  title: string;
  children: ReactNode;
}

/** A form of the way into the app. */
export function FormPage({ title, children }: FormPageProps) {
  return <FormScreen header={<AuthHeader title={title} />}>{children}</FormScreen>;
}
