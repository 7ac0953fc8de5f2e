// Logic and database tests (*.test.ts) run in Node; view tests (*.test.tsx) run as iOS and as Android.
const shared = {
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
  // Packages published as modern modules, which Node's require cannot load as they are.
  transformIgnorePatterns: [
    "node_modules/(?!(.*/)?((jest-)?react-native|@react-native(-community)?|expo|@expo|@expo-google-fonts|@react-navigation|mobx|kysely|react-native-svg))",
  ],
  testPathIgnorePatterns: ["/node_modules/", "/e2e/", "/dist/"],
  clearMocks: true,
  restoreMocks: true,
};

module.exports = {
  projects: [
    {
      ...shared,
      displayName: "logic",
      preset: "jest-expo/node",
      testMatch: ["<rootDir>/{src,local-server,scripts}/**/*.test.ts"],
    },
    ...["ios", "android"].map((platform) => ({
      ...shared,
      displayName: platform,
      preset: `jest-expo/${platform}`,
      testMatch: ["<rootDir>/src/**/*.test.tsx"],
    })),
  ],
};
