const { experiments } = require('./app.json').expo;

const MODERN_PACKAGES =
  '(jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@gorhom/.*|@shopify/.*|lottie-react-native|react-redux|redux-persist|hono|@hono';
const PHONE_PACKAGES =
  'pushy-react-native|@intercom|@sentry|@amplitude|@invertase|reanimated-color-picker|yoga-layout';

const shared = { moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' } };

/** As the presets do it, but with the React Compiler where the app has it: it keeps results between renders. */
const compile = (platform) => ({
  '\\.[jt]sx?$': [
    'babel-jest',
    {
      caller: { name: 'metro', bundler: 'jest', platform, supportsReactCompiler: experiments.reactCompiler },
    },
  ],
});

const browser = {
  ...shared,
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,service,scripts}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '\\.phone\\.test\\.'],
  setupFiles: ['<rootDir>/scripts/jest/browser-gaps.js'],
  transform: compile('web'),
  transformIgnorePatterns: [`node_modules/(?!(${MODERN_PACKAGES})/?)`],
};

/** Tests of the phone version, with "*.native.*" files and React Native itself. */
const phone = (platform) => ({
  ...shared,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/{src,e2e}/**/*.{phone.test,look}.{ts,tsx}'],
  setupFiles: ['<rootDir>/scripts/jest/native-modules.js', 'react-native-gesture-handler/jestSetup.js'],
  resolver: '<rootDir>/scripts/jest/phone-resolver.js',
  transform: {
    '\\.(png|jpe?g|gif|webp|ttf|otf)$': '<rootDir>/scripts/jest/asset-files.js',
    ...compile(platform),
  },
  transformIgnorePatterns: [`node_modules/(?!(${PHONE_PACKAGES}|${MODERN_PACKAGES})/?)`],
});

// Expo's fetch is native code; this uses Node's instead.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = {
  // Generous, as the bundler and the linter run at the same time.
  testTimeout: 20_000,
  projects: [browser, phone('ios'), phone('android')],
};
