import { BackHandler, DeviceEventEmitter, Platform } from 'react-native';

import { blockWayBack, closeOnWayBack } from './index';

const pressKey = () => DeviceEventEmitter.emit('hardwareBackPress');
const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

testOnAndroid(
  'the back key closes what lies in front, one after the other, before it leaves the page',
  () => {
    const calls: string[] = [];
    BackHandler.addEventListener('hardwareBackPress', () => Boolean(calls.push('page')));
    const closePlayer = closeOnWayBack(() => calls.push('player'));
    const closeFullScreen = closeOnWayBack(() => calls.push('full screen'));
    // A screen below that blocks the back key, and adds its handler last.
    const unblock = blockWayBack();

    pressKey();
    closeFullScreen();
    pressKey();
    closePlayer();
    pressKey();
    expect(calls).toEqual(['full screen', 'player']);

    unblock();
    pressKey();
    expect(calls).toEqual(['full screen', 'player', 'page']);
  },
);
