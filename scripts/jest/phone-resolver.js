// Combines the Jest resolvers of two libraries, as Jest accepts only one.
const phone = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

module.exports = (request, { defaultResolver, ...options }) =>
  phone(request, {
    ...options,
    defaultResolver: (path, more) => worklets(path, { ...more, defaultResolver }),
  });
