const { existsSync, readdirSync } = require("node:fs");

// View tests have no phone either, so they take what was made for Node; only navigation is itself made of views.
// The tests of the phones' twins import them from beside them, over the stand-ins in src/platform/testing.
const nodeKinds = readdirSync(`${__dirname}/src/platform`).filter(
  (kind) => kind !== "navigation" && existsSync(`${__dirname}/src/platform/${kind}/index.node.ts`),
);

const shared = {
  moduleNameMapper: {
    [`^[@.]/platform/(${nodeKinds.join("|")})$`]: "<rootDir>/src/platform/$1/index.node.ts",
    "^@/(.*)$": "<rootDir>/src/$1",
    // The app's bundler finds it here as well, for the web.
    "^@react-native/assets-registry/registry$":
      "<rootDir>/node_modules/react-native-web/dist/cjs/modules/AssetRegistry",
  },
  // Packages published as modern modules, which Node's require cannot load as they are.
  transformIgnorePatterns: [
    "node_modules/(?!(.*/)?((jest-)?react-native|@react-native(-community)?|expo|@expo|@expo-google-fonts|@react-navigation|@noble|mobx|kysely|react-native-svg|eventsource-parser))",
  ],
  testPathIgnorePatterns: ["/node_modules/", "/e2e/", "/dist/"],
  clearMocks: true,
  restoreMocks: true,
};

// Logic and database tests (*.test.ts) run in Node; view tests (*.test.tsx) run as iOS and as Android.
module.exports = {
  // A busy machine is slow, not wrong.
  testTimeout: 30_000,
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
