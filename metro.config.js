const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// SQLite for the browser.
config.resolver.assetExts.push("wasm");
// Error texts of the validation library in fifty languages: nobody reads them, and every start would load them.
config.resolver.resolveRequest = (context, name, platform) =>
  name === "../locales/index.js" && /[\\/]zod[\\/]/.test(context.originModulePath)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
