import type { ExpoConfig } from "expo/config";
import { withEntitlementsPlist } from "expo/config-plugins";
import permissionTexts from "./config/permissionTexts.json";
import { version } from "./package.json";

/** The stores take each number once: raise it for every upload. */
const BUILD_NUMBER = 1;

const PAGE = { light: "#F7F5F0", dark: "#171717" };
const ACCENT = "#566BE6";
const icon = (name: string) => `./src/assets/icon/${name}.png`;

/** Only an app with ads ever asks whether it may track. Apple takes the text alone for the wish to. */
const { EXPO_PUBLIC_ADS_URL = "", EXPO_PUBLIC_IOS_AD_UNIT_ID } = process.env;
const tracks = Boolean(EXPO_PUBLIC_ADS_URL && EXPO_PUBLIC_IOS_AD_UNIT_ID);
const languages = Object.keys(permissionTexts) as (keyof typeof permissionTexts)[];
const getPermissionTexts = (language: keyof typeof permissionTexts) => {
  const { NSUserTrackingUsageDescription, ...texts } = permissionTexts[language];
  return tracks ? { ...texts, NSUserTrackingUsageDescription } : texts;
};

/** What Apple is told that leaves the device, and why: the same as in its form (docs/releasing.md). */
const { EXPO_PUBLIC_ANALYTICS_URL, EXPO_PUBLIC_CRASH_REPORTS_URL } = process.env;
const declare = (purpose: string, types: string[], { isLinked = false, isTracking = false } = {}) =>
  types.map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: isLinked,
    NSPrivacyCollectedDataTypeTracking: isTracking,
    NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
  }));
const ofAccount = ["EmailAddress", "Name", "UserID", "PhotosorVideos", "AudioData"];
const collectedData = [
  ...declare("AppFunctionality", [...ofAccount, "SearchHistory", "OtherUserContent"], { isLinked: true }),
  ...(EXPO_PUBLIC_ANALYTICS_URL ? declare("Analytics", ["ProductInteraction", "DeviceID"]) : []),
  ...(EXPO_PUBLIC_CRASH_REPORTS_URL ? declare("AppFunctionality", ["CrashData"]) : []),
  ...(tracks ? declare("ThirdPartyAdvertising", ["AdvertisingData"], { isTracking: true }) : []),
];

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

const usesAppleSignIn = process.env.EXPO_PUBLIC_APPLE_SIGN_IN === "true";

/** Only a build that is told of a push service registers with it. */
const { PUSH_ANDROID_CONFIG, PUSH_IOS_MODE } = process.env;
const hasPush = { android: Boolean(PUSH_ANDROID_CONFIG), ios: Boolean(PUSH_IOS_MODE) };

/** Shared web addresses open the app. Both systems allow that only over HTTPS, and ask the host whether it agrees. */
const { EXPO_PUBLIC_SERVER_URL = "" } = process.env;
const server = EXPO_PUBLIC_SERVER_URL.startsWith("https://") ? new URL(EXPO_PUBLIC_SERVER_URL) : undefined;
const linkFilter = server && {
  action: "VIEW",
  autoVerify: true,
  category: ["BROWSABLE", "DEFAULT"],
  data: ["/share/", "/video/", "/course/"].map((path) => ({
    scheme: "https",
    host: server.hostname,
    pathPrefix: server.pathname.replace(/\/$/, "") + path,
  })),
};

// iPhones block the hosts that are named for tracking until the learner allows it.
if (tracks && server?.hostname === new URL(EXPO_PUBLIC_ADS_URL).hostname)
  throw new Error(
    "EXPO_PUBLIC_ADS_URL needs a host of its own: without a yes to tracking, iPhones block it.",
  );

const config: ExpoConfig = {
  name: "Tovi",
  slug: "tovi",
  version,
  scheme: ["tovi", ...googleSchemes],
  orientation: "default",
  userInterfaceStyle: "automatic",
  platforms: ["ios", "android", "web"],
  icon: icon("icon"),
  // An update over the air reaches only builds with the same native parts.
  runtimeVersion: { policy: "fingerprint" },
  updates,
  locales: Object.fromEntries(languages.map((language) => [language, { ios: getPermissionTexts(language) }])),
  ios: {
    bundleIdentifier: "app.tovi",
    buildNumber: String(BUILD_NUMBER),
    supportsTablet: true,
    // The plug-ins keep these texts. That of tracking is left out: it would also ask Android for an advertising id.
    infoPlist: getPermissionTexts("en"),
    privacyManifests: {
      NSPrivacyCollectedDataTypes: collectedData,
      NSPrivacyTracking: tracks,
      NSPrivacyTrackingDomains: tracks ? [new URL(EXPO_PUBLIC_ADS_URL).hostname] : [],
    },
    associatedDomains: server && [`applinks:${server.host}`],
    usesAppleSignIn,
    icon: { light: icon("icon"), dark: icon("icon-dark"), tinted: icon("icon-tinted") },
  },
  android: {
    package: "app.tovi",
    versionCode: BUILD_NUMBER,
    googleServicesFile: PUSH_ANDROID_CONFIG || undefined,
    intentFilters: linkFilter && [linkFilter],
    // The generated project asks to draw over other apps, which only developers' menus need.
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW"],
    adaptiveIcon: {
      foregroundImage: icon("adaptive-foreground"),
      monochromeImage: icon("adaptive-monochrome"),
      backgroundColor: PAGE.light,
    },
  },
  web: { bundler: "metro", output: "single", favicon: icon("favicon") },
  // How the web build is cut into files: see config/groupSharedCode.js.
  experiments: { chunking: { mode: "granular" } },
  extra: { hasPush },
  plugins: [
    ["expo-audio", { enableBackgroundPlayback: false, enableBackgroundRecording: false }],
    "expo-font",
    "expo-image-picker",
    ["expo-localization", { supportedLocales: { ios: languages, android: languages } }],
    [
      "expo-notifications",
      {
        icon: icon("notification"),
        color: ACCENT,
        enableRemoteNotifications: hasPush.ios,
        mode: PUSH_IOS_MODE || undefined,
      },
    ],
    ["expo-secure-store", { faceIDPermission: false }],
    "expo-speech-recognition",
    [
      "expo-splash-screen",
      {
        image: icon("splash"),
        imageWidth: 120,
        backgroundColor: PAGE.light,
        dark: { image: icon("splash"), backgroundColor: PAGE.dark },
      },
    ],
    // On iOS the system's own recogniser reads photos, so the app need not carry one.
    ["expo-mlkit-ocr", { iosEngine: "vision" }],
    "expo-sqlite",
    "expo-web-browser",
  ],
};

// The library for Apple's sign-in asks for its entitlement just by being installed, and a free account can't sign that.
export default withEntitlementsPlist(config, (project) => {
  if (!usesAppleSignIn) delete project.modResults["com.apple.developer.applesignin"];
  return project;
});
