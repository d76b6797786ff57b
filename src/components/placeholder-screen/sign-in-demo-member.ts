import { requestSignIn } from '@/api/account';
import { saveToAsyncStorage, setItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

/** For development, until the login screen stands: the local service knows this member. */
export async function signInDemoMember() {
  const { user } = await requestSignIn({ email: 'demo@orvo.test', password: 'orvo1234' });
  if (!user?.token) return;
  await setItem('token', user.token);
  await saveToAsyncStorage('userData', user);
  store.dispatch(setUserData(user));
  NavigationService.navigate('Home');
}
