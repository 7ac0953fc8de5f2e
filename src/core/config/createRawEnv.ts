import type { Environment } from "./environment";

/** Where one server answers everything, as the project's own does. */
const SERVICE_PATHS = {
  API_URL: "/api",
  SSO_URL: "/sso",
  ACCOUNT_URL: "/account/",
  GRAPHQL_URL: "/graphql",
  CONTENT_URL: "/content",
  COURSE_URL: "/course/",
  LEARNING_URL: "/learning/",
  AI_URL: "/ai",
  LISTS_URL: "/cms",
  SETTINGS_URL: "/settings",
  MEDIA_URL: "/media/",
  NEWS_URL: "/news",
  OUTSIDE_URL: "/outside",
  FORMS_URL: "/forms",
} as const;

export type ServiceName = keyof typeof SERVICE_PATHS;
export const serviceNames = Object.keys(SERVICE_PATHS) as ServiceName[];

/** What the project's own server takes as the key of the image form, unless it is given another. */
export const LOCAL_UPLOAD_KEY = "local";

/** A build for the stores has no ads, analytics or crash reports, unless its environment says where they are. */
const getOptionalServices = (server: string | undefined) => ({
  ADS_URL: `${server}/outside/ads`,
  IOS_AD_UNIT_ID: "after-lesson",
  ANDROID_AD_UNIT_ID: "after-lesson",
  ANALYTICS_URL: `${server}/outside/analytics`,
  ANALYTICS_KEY: "local",
  CRASH_REPORTS_URL: `${server}/outside/crashes`,
});

interface Surroundings {
  platform: "ios" | "android" | "web";
  /** The address of the page that the app runs in, when it runs in one. */
  pageOrigin?: string;
  isProduction: boolean;
}

/**
 * The settings of this build. A page asks the server it came from, and development the one on this machine; an
 * app for the stores has neither, so it must be told.
 */
export function createRawEnv(
  environment: Environment,
  { platform, pageOrigin, isProduction }: Surroundings,
): Readonly<Record<string, string | undefined>> {
  const isForStores = isProduction && !pageOrigin;
  const server = environment.SERVER_URL ?? pageOrigin ?? (isForStores ? undefined : "http://localhost:4747");
  const services =
    server === undefined ? [] : Object.entries(SERVICE_PATHS).map(([name, path]) => [name, server + path]);
  return {
    ...Object.fromEntries(services),
    ...(isForStores ? undefined : { PRIVACY_POLICY_URL: `${server}/privacy`, UPLOAD_KEY: LOCAL_UPLOAD_KEY }),
    ...(isForStores ? undefined : getOptionalServices(server)),
    SERVER_URL: server,
    IOS_APP_ID: isForStores && platform === "ios" ? undefined : "0",
    UPDATES_TAG: "ota",
    OPEN_SOURCE_ONLY: "false",
    ENABLE_ACTION_LOGGING: "false",
    ENABLE_SPLASH_SCREEN: "true",
    ANDROID_PACKAGE_NAME: "app.tovi",
    ANDROID_STORE: "google",
    UPLOAD_FORM_KEY: "zzwg-hptai",
    IMAGE_PROVIDER_URL: "https://pixabay.com",
    ...environment,
  };
}
