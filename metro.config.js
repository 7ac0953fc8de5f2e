const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// Programs for the browser, tables that come with the app, and what the reader of photos knows about letters.
config.resolver.assetExts.push("wasm", "csv", "gz");
/** Parts of packages that nobody uses here, and that every start would load. */
const unused = [
  // Error texts of the validation library in fifty languages.
  { name: "../locales/index.js", user: /[\\/]zod[\\/]/ },
  // Node's streams, for which the unpacker of offline dictionaries has a second interface.
  { name: "readable-stream", user: /[\\/]lzutf8[\\/]/ },
  // What the reader of photos asks of Node.
  { name: "fs", user: /[\\/]tesseract\.js-core[\\/]/ },
  { name: "crypto", user: /[\\/]tesseract\.js-core[\\/]/ },
];
config.resolver.resolveRequest = (context, name, platform) =>
  unused.some((part) => part.name === name && part.user.test(context.originModulePath))
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
