// An update over the air reaches the builds with the same fingerprint. Only native parts may change it.
module.exports = {
  sourceSkips: [
    // The three that Expo leaves out by itself,
    "ExpoConfigVersions",
    "ExpoConfigRuntimeVersionIfString",
    "AutolinkingConfigPaths",
    // and what no build is made of.
    "PackageJsonScriptsAll",
    "GitIgnore",
  ],
};
