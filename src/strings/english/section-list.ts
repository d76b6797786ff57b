export const sectionList = {
  more: 'More',
};
