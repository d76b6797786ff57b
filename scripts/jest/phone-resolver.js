// Combines the Jest resolvers of two libraries, as Jest accepts only one.
const phone = require('@react-native/jest-preset/jest/resolver');
const worklets = require('react-native-worklets/jest/resolver');

/**
 * Metro tries all forms of one ending before the next ("index.native.ts", "index.ts", "index.native.tsx"); Jest would
 * try every "native" file first, and test files that no phone runs.
 */
const inBundleOrder = (extensions) => {
  const endings = [...new Set(extensions.map((extension) => extension.split('.').at(-1)))];
  return endings.flatMap((ending) =>
    extensions.filter((extension) => extension.split('.').at(-1) === ending),
  );
};

module.exports = (request, { defaultResolver, extensions, ...options }) =>
  phone(request, {
    ...options,
    // Absent while Jest reads its settings.
    extensions: extensions && inBundleOrder(extensions),
    defaultResolver: (path, more) => worklets(path, { ...more, defaultResolver }),
  });
