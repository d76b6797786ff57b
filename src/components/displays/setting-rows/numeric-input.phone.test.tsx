/*
 * Mounts two number fields and emits the keyboard's hide event by hand to check which of them
 * reports a value, and on which platform.
 */
import { DeviceEventEmitter, Platform, TextInput } from 'react-native';
import { act, create } from 'react-test-renderer';

import { AppearanceProvider } from '@/theme/appearance';

import { NumericInput } from './numeric-input';

test('what was typed counts once the keyboard is closed, which on Android blurs no field', async () => {
  const [change, changeOther] = [jest.fn(), jest.fn()];
  let rows!: ReturnType<typeof create>;
  await act(async () => {
    rows = create(
      <AppearanceProvider>
        <NumericInput label="Films" value={30} onChange={change} />
        <NumericInput label="Pictures" value={0} onChange={changeOther} />
      </AppearanceProvider>,
    );
  });
  // The first field in the tree is "Films", the one typed into below.
  const [field] = rows.root.findAllByType(TextInput);
  const close = () => act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}));

  // Without typed text, hiding the keyboard must report nothing.
  await close();
  expect(change).not.toHaveBeenCalled();
  await act(async () => field.props.onChangeText('45'));
  await close();
  // iPhones blur the field themselves.
  expect(change.mock.calls).toEqual(Platform.OS === 'android' ? [[45]] : []);
  // On Android both fields hear the same event, so the untouched one has to stay silent.
  expect(changeOther).not.toHaveBeenCalled();
  await act(async () => rows.unmount());
});
