import { getIsProd } from '@/environment/environment';
import { PRIVILEGED_USERS } from '@/environment/settings';

import type { User } from './member';
import { isAdmin } from './roles';

const isPrevilegedUser = (id: User['id'] | undefined) => PRIVILEGED_USERS.includes(String(id));

/** Who may choose what Home shows: our own people, and everyone in a test environment. */
export const canChooseHomeLayout = ({ id, role_id }: Partial<Pick<User, 'id' | 'role_id'>>) =>
  isAdmin(role_id) || isPrevilegedUser(id) || !getIsProd();
