module.exports = {
  preset: 'jest-expo/web',
  // The bundler and the linter run beside the tests.
  testTimeout: 20_000,
  testMatch: ['<rootDir>/{src,service,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/scripts/jest/browser-gaps.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@gorhom/.*|@shopify/.*|lottie-react-native|react-redux|redux-persist|hono|@hono)/?)',
  ],
};
