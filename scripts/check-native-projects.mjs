// Generates the Android and iOS projects in temporary folders, and looks in them for what only a store build or a
// phone would miss.
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import process from "node:process";
import { runToolQuietly } from "./runTool.mjs";

const root = resolve(import.meta.dirname, "..");
const SOURCES = ["app.config.ts", "package.json", "config", "src/assets/icon"];
const HOST = "links.example.com";
const ANDROID = "android/app/src/main";
const MANIFEST = `${ANDROID}/AndroidManifest.xml`;
const ENTITLEMENTS = "ios/Tovi/Tovi.entitlements";
const INFO = "ios/Tovi/Info.plist";
const PRIVACY = "ios/Tovi/PrivacyInfo.xcprivacy";

const listPermissions = (info) => [...info.matchAll(/<key>(NS\w+UsageDescription)</g)].map(([, key]) => key);

/** For each build its settings, and what its files must have and must lack. */
const BUILDS = {
  "without settings": {
    env: {},
    expect: (read) => [
      { file: MANIFEST, has: [/notifications\.default_notification_icon/, /default_notification_color/] },
      { file: `${ANDROID}/res/drawable-xxhdpi/notification_icon.png`, has: [/PNG/] },
      // A free Apple account can sign none of these.
      { file: ENTITLEMENTS, lacks: [/aps-environment/, /applesignin/, /associated-domains/] },
      // A library that is added may bring a permission, with its stock text in English only. The text on tracking
      // alone makes Apple take the app for one that tracks.
      {
        file: INFO,
        has: [/NSPhotoLibraryUsageDescription/],
        lacks: [/Allow \$\(PRODUCT_NAME\)/, /NSUserTracking/],
      },
      // What is not declared would contradict Apple's form.
      {
        file: PRIVACY,
        has: [/DataTypeEmailAddress</, /DataTypeAudioData</, /<key>NSPrivacyTracking<\/key>\s*<false\/>/],
        lacks: [/CrashData/, /AdvertisingData/],
      },
      ...["vi", "zh-Hans"].map((language) => ({
        file: `ios/Tovi/Supporting/${language}.lproj/InfoPlist.strings`,
        has: listPermissions(read(INFO)).map((key) => new RegExp(`"${key}" = ".+"`)),
      })),
      // Otherwise the app carries a second recogniser of text, which doesn't link for simulators.
      { file: "ios/Podfile", has: [/^ENV\['EXPO_MLKIT_OCR_DISABLE_MLKIT'\] = '1'$/m] },
    ],
  },
  "with ads": {
    env: {
      EXPO_PUBLIC_ADS_URL: "https://ads.example.com/next",
      EXPO_PUBLIC_IOS_AD_UNIT_ID: "1",
      EXPO_PUBLIC_CRASH_REPORTS_URL: "https://crashes.example.com",
    },
    expect: () => [
      { file: INFO, has: [/NSUserTrackingUsageDescription/] },
      {
        file: PRIVACY,
        has: [/<key>NSPrivacyTracking<\/key>\s*<true\/>/, /<string>ads\.example\.com<\/string>/, /CrashData/],
      },
    ],
  },
  "with links, push and Apple's sign-in": {
    env: {
      EXPO_PUBLIC_SERVER_URL: `https://${HOST}`,
      EXPO_PUBLIC_APPLE_SIGN_IN: "true",
      PUSH_IOS_MODE: "production",
    },
    expect: () => [
      {
        file: MANIFEST,
        has: [
          /android:autoVerify="true"/,
          ...["share", "video", "course"].map(
            (path) => new RegExp(`android:host="${HOST}" android:pathPrefix="/${path}/"`),
          ),
        ],
      },
      {
        file: ENTITLEMENTS,
        has: [new RegExp(`applinks:${HOST}`), /aps-environment<\/key>\s*<string>production/, /applesignin/],
      },
    ],
  },
};

async function findFaults(folder, { env, expect }) {
  for (const source of SOURCES) cpSync(join(root, source), join(folder, source), { recursive: true });
  // Windows lets only administrators make other links than junctions.
  symlinkSync(join(root, "node_modules"), join(folder, "node_modules"), "junction");
  const { code, output } = await runToolQuietly("expo", ["prebuild", "--no-install"], { cwd: folder, env });
  if (code !== 0) return [output];

  const read = (file) => readFileSync(join(folder, file), "utf8");
  return expect(read).flatMap(({ file, has = [], lacks = [] }) => {
    if (!existsSync(join(folder, file))) return [`${file} is missing`];
    const content = read(file);
    return [
      ...has.filter((part) => !part.test(content)).map((part) => `${file} has nothing like ${part}`),
      ...lacks.filter((part) => part.test(content)).map((part) => `${file} must not have ${part}`),
    ];
  });
}

// The settings of whoever runs this would change what is generated.
for (const name of Object.keys(process.env))
  if (/^(EXPO_PUBLIC|PUSH|UPDATES)_/.test(name)) delete process.env[name];

await Promise.all(
  Object.entries(BUILDS).map(async ([name, build]) => {
    const folder = mkdtempSync(join(tmpdir(), "tovi-native-"));
    const faults = await findFaults(folder, build).finally(() => rmSync(folder, { recursive: true }));
    for (const fault of faults) console.error(`A build ${name}: ${fault}`);
    if (faults.length > 0) process.exitCode = 1;
  }),
);
