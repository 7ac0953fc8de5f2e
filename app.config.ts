import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Tovi",
  slug: "tovi",
  version: "1.0.0",
  scheme: "tovi",
  orientation: "default",
  userInterfaceStyle: "automatic",
  platforms: ["ios", "android", "web"],
  ios: { bundleIdentifier: "app.tovi", supportsTablet: true },
  android: { package: "app.tovi" },
  web: { bundler: "metro", output: "single" },
};

export default config;
