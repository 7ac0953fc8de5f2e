/**
 * What the build's environment sets. The bundler replaces each of these by its value, so every name has to be
 * written out. Whatever stands here can be read by anybody who has the app: real secrets stay on the servers.
 */
const given = {
  SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  SSO_URL: process.env.EXPO_PUBLIC_SSO_URL,
  ACCOUNT_URL: process.env.EXPO_PUBLIC_ACCOUNT_URL,
  GRAPHQL_URL: process.env.EXPO_PUBLIC_GRAPHQL_URL,
  CONTENT_URL: process.env.EXPO_PUBLIC_CONTENT_URL,
  COURSE_URL: process.env.EXPO_PUBLIC_COURSE_URL,
  LEARNING_URL: process.env.EXPO_PUBLIC_LEARNING_URL,
  AI_URL: process.env.EXPO_PUBLIC_AI_URL,
  LISTS_URL: process.env.EXPO_PUBLIC_LISTS_URL,
  SETTINGS_URL: process.env.EXPO_PUBLIC_SETTINGS_URL,
  MEDIA_URL: process.env.EXPO_PUBLIC_MEDIA_URL,
  NEWS_URL: process.env.EXPO_PUBLIC_NEWS_URL,
  OUTSIDE_URL: process.env.EXPO_PUBLIC_OUTSIDE_URL,
  FORMS_URL: process.env.EXPO_PUBLIC_FORMS_URL,
  /** Further hosts that remote settings may name, separated by commas. */
  TRUSTED_HOSTS: process.env.EXPO_PUBLIC_TRUSTED_HOSTS,
  /** "true" when the catalogue names its media by the codes of their stores. */
  MEDIA_CODES: process.env.EXPO_PUBLIC_MEDIA_CODES,
  /** The addresses of the media stores by their codes: "sp=https://a.example/,vn=https://b.example/media/". */
  MEDIA_STORES: process.env.EXPO_PUBLIC_MEDIA_STORES,
  /** Further places of the media of code "ec", separated by commas. */
  MEDIA_MIRRORS: process.env.EXPO_PUBLIC_MEDIA_MIRRORS,
  PRIVACY_POLICY_URL: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
  SECRET_KEY_CHAT: process.env.EXPO_PUBLIC_SECKET_KEY_CHAT,
  /** The image form carries these two in place of a token, as `key` and `keyUpload`. */
  UPLOAD_KEY: process.env.EXPO_PUBLIC_UPLOAD_KEY,
  UPLOAD_FORM_KEY: process.env.EXPO_PUBLIC_UPLOAD_FORM_KEY,
  GUEST_PASSWORD: process.env.EXPO_PUBLIC_GUEST_PASSWORD,
  /** Switches developer mode on, for who knows it. Without it, nobody can. */
  DEVELOPER_CODE: process.env.EXPO_PUBLIC_DEVELOPER_CODE,
  /** Runs in the page of the support chat. That page knows the learner, so no server may supply it. */
  LIVE_CHAT_SCRIPT: process.env.EXPO_PUBLIC_LIVE_CHAT_SCRIPT,
  /** Of the service that finds moving pictures. */
  GIF_KEY: process.env.EXPO_PUBLIC_GIF_KEY,
  /** The home page of the service that finds still pictures, which their list credits. */
  IMAGE_PROVIDER_URL: process.env.EXPO_PUBLIC_IMAGE_PROVIDER_URL,
  ANALYTICS_KEY: process.env.EXPO_PUBLIC_ANALYTICS_KEY,
  /** Where analytics events go; without it none are collected. */
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL,
  /** Where crash reports go; without it none are collected. */
  CRASH_REPORTS_URL: process.env.EXPO_PUBLIC_CRASH_REPORTS_URL,
  /** Names the update service in the version of a crash report. */
  UPDATES_TAG: process.env.EXPO_PUBLIC_UPDATES_TAG,
  /** Where ads come from; without it, or without the platform's ad unit, there are none. */
  ADS_URL: process.env.EXPO_PUBLIC_ADS_URL,
  OPEN_SOURCE_ONLY: process.env.EXPO_PUBLIC_OPEN_SOURCE_ONLY,
  ENABLE_ACTION_LOGGING: process.env.EXPO_PUBLIC_ENABLE_ACTION_LOGGING,
  ENABLE_SPLASH_SCREEN: process.env.EXPO_PUBLIC_ENABLE_SPLASH_SCREEN,
  IOS_APP_ID: process.env.EXPO_PUBLIC_IOS_APP_ID,
  ANDROID_PACKAGE_NAME: process.env.EXPO_PUBLIC_ANDROID_PACKAGE_NAME,
  ANDROID_STORE: process.env.EXPO_PUBLIC_ANDROID_STORE,
  ADMOB_PUBLISHER_ID: process.env.EXPO_PUBLIC_ADMOB_PUBLISHER_ID,
  CONSENT_FORM_DEBUG_GEOGRAPHY: process.env.EXPO_PUBLIC_CONSENT_FORM_DEBUG_GEOGRAPHY,
  IOS_AD_APP_ID: process.env.EXPO_PUBLIC_IOS_AD_APP_ID,
  ANDROID_AD_APP_ID: process.env.EXPO_PUBLIC_ANDROID_AD_APP_ID,
  IOS_AD_UNIT_ID: process.env.EXPO_PUBLIC_IOS_AD_UNIT_ID,
  ANDROID_AD_UNIT_ID: process.env.EXPO_PUBLIC_ANDROID_AD_UNIT_ID,
  IOS_AD_TEST_DEVICE_ID: process.env.EXPO_PUBLIC_IOS_AD_TEST_DEVICE_ID,
  ANDROID_AD_TEST_DEVICE_ID: process.env.EXPO_PUBLIC_ANDROID_AD_TEST_DEVICE_ID,
  IOS_CONSENT_FORM_DEBUG_DEVICE_ID: process.env.EXPO_PUBLIC_IOS_CONSENT_FORM_DEBUG_DEVICE_ID,
  ANDROID_CONSENT_FORM_DEBUG_DEVICE_ID: process.env.EXPO_PUBLIC_ANDROID_CONSENT_FORM_DEBUG_DEVICE_ID,
};

export type Environment = { readonly [Name in keyof typeof given]?: string };

/** A setting left empty counts as not set. */
export const environment: Environment = Object.fromEntries(
  Object.entries(given).filter(([, value]) => value),
);
