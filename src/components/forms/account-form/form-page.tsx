import type { ReactNode } from 'react';

import { FormScreen } from '@/components/forms/form/form-screen';
import { AuthHeader } from '@/components/headers/header/auth-header';

interface FormPageProps {
  title: string;
  children: ReactNode;
}

/** Page of a form for signing in or up. */
export function FormPage({ title, children }: FormPageProps) {
  return <FormScreen header={<AuthHeader title={title} />}>{children}</FormScreen>;
}
