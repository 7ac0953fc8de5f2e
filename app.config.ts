import type { ExpoConfig } from "expo/config";

const PAGE = { light: "#F7F5F0", dark: "#171717" };
const icon = (name: string) => `./src/assets/icon/${name}.png`;

const MICROPHONE = "Tovi listens while you practise speaking.";
const CAMERA = "Tovi reads the text in the photos you take.";

/** Code that comes over the air runs only when it is signed, so without a certificate none is fetched. */
const { UPDATES_URL, UPDATES_CERTIFICATE, UPDATES_KEY_ID, UPDATES_CHANNEL } = process.env;
const updates: ExpoConfig["updates"] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        enabled: true,
        url: UPDATES_URL,
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: UPDATES_KEY_ID || "main", alg: "rsa-v1_5-sha256" },
        // The app decides when to look. Only one that crashes while it starts cannot.
        checkAutomatically: "ON_ERROR_RECOVERY",
        // The running app can replace only a header that the build has.
        requestHeaders: { "expo-channel-name": UPDATES_CHANNEL || "production" },
      }
    : { enabled: false };

/** Google's sign-in page leads back to the app by a scheme of its own. */
const { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID, EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID } = process.env;
const googleSchemes = [EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID, EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID].flatMap(
  (id) => (id ? [`com.googleusercontent.apps.${id}`] : []),
);

const config: ExpoConfig = {
  name: "Tovi",
  slug: "tovi",
  version: "1.0.0",
  scheme: ["tovi", ...googleSchemes],
  orientation: "default",
  userInterfaceStyle: "automatic",
  platforms: ["ios", "android", "web"],
  icon: icon("icon"),
  runtimeVersion: { policy: "appVersion" },
  updates,
  ios: {
    bundleIdentifier: "app.tovi",
    supportsTablet: true,
    usesAppleSignIn: process.env.EXPO_PUBLIC_APPLE_SIGN_IN === "true",
    icon: { light: icon("icon"), dark: icon("icon-dark"), tinted: icon("icon-tinted") },
  },
  android: {
    package: "app.tovi",
    // The generated project asks to draw over other apps, which only developers' menus need.
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW"],
    adaptiveIcon: {
      foregroundImage: icon("adaptive-foreground"),
      monochromeImage: icon("adaptive-monochrome"),
      backgroundColor: PAGE.light,
    },
  },
  web: { bundler: "metro", output: "single", favicon: icon("favicon") },
  plugins: [
    [
      "expo-audio",
      { microphonePermission: MICROPHONE, enableBackgroundPlayback: false, enableBackgroundRecording: false },
    ],
    "expo-font",
    ["expo-image-picker", { cameraPermission: CAMERA, microphonePermission: MICROPHONE }],
    [
      "expo-localization",
      { supportedLocales: { ios: ["en", "vi", "zh-Hans"], android: ["en", "vi", "zh-Hans"] } },
    ],
    ["expo-secure-store", { faceIDPermission: false }],
    [
      "expo-speech-recognition",
      {
        microphonePermission: MICROPHONE,
        speechRecognitionPermission: "Tovi turns what you say into text to check your speaking.",
      },
    ],
    [
      "expo-splash-screen",
      {
        image: icon("splash"),
        imageWidth: 120,
        backgroundColor: PAGE.light,
        dark: { image: icon("splash"), backgroundColor: PAGE.dark },
      },
    ],
    "expo-sqlite",
    "expo-web-browser",
  ],
};

export default config;
