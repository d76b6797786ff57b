export const survey = {
  title: 'Help us find the art that fits you',
  meetCurators: 'Meet our curators',
  start: 'Start Survey',
  surveyBadge: 'Survey',
};
