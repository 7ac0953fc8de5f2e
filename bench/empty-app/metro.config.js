/**
 * Bundles the empty app from its own folder, but finds modules and assets by the main app's rules,
 * including its platform code.
 */
const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const app = require("../../metro.config");

const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules"), resolve(root, "src")];
config.resolver.assetExts = app.resolver.assetExts;
config.resolver.resolveRequest = app.resolver.resolveRequest;

module.exports = config;
