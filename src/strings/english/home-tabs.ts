export const homeTabs = {
  forYou: 'For You',
  editorial: 'Editorial',
};
