export const samsungMirrorModal = {
  howToScreenMirror: 'How to mirror your screen to a Samsung TV',
};
