const { getDefaultConfig } = require("expo/metro-config");
const { groupSharedCode, loadWithPage } = require("./config/groupSharedCode");

const config = getDefaultConfig(__dirname);
// Programs and fonts for the browser, tables that come with the app, and what the readers of photos and of documents
// know about letters.
config.resolver.assetExts.push("wasm", "csv", "gz", "woff2", "bcmap", "pfb");

/** Parts of packages that nobody uses here: by the package, and by the name under which it imports them. */
const unused = Object.entries({
  // Error texts in fifty languages, the compiler of rules, and the readers and writers of JSON Schema.
  zod: /\/(locales\/index|compile|from-json-schema|json-schema-generator)\.js$/,
  // Other databases than SQLite, and the builders of tables: migrations are written in SQL.
  kysely: /^\.\/(dialect\/(mssql|mysql|pglite|postgres)|schema)\/|\/migrator\.js$/,
  // The parser of style sheets, which articles lose anyway.
  linkedom: /^cssomnom\b/,
  // The writer of HTML, with two tables of its named characters.
  domutils: /^dom-serializer$/,
  // Node's streams, for which the unpacker of offline dictionaries has a second interface.
  lzutf8: /^readable-stream$/,
  // What the reader of photos asks of Node.
  "tesseract.js-core": /^(fs|crypto)$/,
});
const isUnused = (name, user) =>
  unused.some(([owner, parts]) => parts.test(name) && user.split(/[\\/]/).includes(owner));
config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(name, context.originModulePath)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

// A release that lacks a setting must fail here, and not at its launch on a learner's phone.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, ...rest) => {
  if (!options.dev && ["android", "ios"].includes(options.platform)) {
    const { load } = await import("./scripts/run.mjs");
    const { checkReleaseSettings } = await load("src/core/config/checkReleaseSettings.ts");
    checkReleaseSettings(options.platform);
  }
  return getTransformOptions(entries, options, ...rest);
};

const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (entry, preModules, graph, options) => {
  const { platform, customTransformOptions } = graph.transformOptions;
  const isCut = options.serializerOptions?.chunkingStrategy === "granular";
  // Phones also show pages of their own in a web view, each in one file.
  if (platform !== "web" || customTransformOptions?.dom || !isCut)
    return serialize(entry, preModules, graph, options);
  const built = await serialize(entry, preModules, groupSharedCode(graph, entry, __dirname), options);
  loadWithPage(built, __dirname);
  return built;
};

module.exports = config;
