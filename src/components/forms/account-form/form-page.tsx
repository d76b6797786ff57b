import type { ReactNode } from 'react';

import { FormScreen } from '@/components/forms/form/form-screen';
import { AuthHeader } from '@/components/headers/header/auth-header';

interface FormPageProps {
  title: string;
  children: ReactNode;
}

/** A form of the way into the app. */
export function FormPage({ title, children }: FormPageProps) {
  return <FormScreen header={<AuthHeader title={title} />}>{children}</FormScreen>;
}
