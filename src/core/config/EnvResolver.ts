/*
 * Declares the shape that this build's settings must have. The service addresses take their names
 * from `createRawEnv`, so a service added there is required here as well.
 */
import { resolverOf } from "../validator/AbstractResolver";
import { boolean, oneOf, text } from "../validator/rules";
import { type ServiceName, serviceNames } from "./createRawEnv";

/**
 * `Object.fromEntries` forgets which keys it was given; the cast brings the service names back for
 * the type of the resolved settings.
 */
const services = Object.fromEntries(serviceNames.map((name) => [name, text])) as Record<
  ServiceName,
  typeof text
>;

const MEDIA_STORE = /^[a-z]{2}=https?:\/\/\S+\/$/;

/**
 * A single bad entry fails the whole of `MEDIA_STORES`. Spaces around entries are allowed, but a
 * trailing comma leaves an empty entry, which does not match.
 */
export class EnvResolver extends resolverOf({
  /** Paths are joined to it without a separator. */
  SERVER_URL: text.regex(/[^/]$/),
  ...services,
  TRUSTED_HOSTS: text.optional(),
  MEDIA_CODES: boolean.optional(),
  /** Paths are joined to each address without a separator. */
  MEDIA_STORES: text
    .refine((stores) => stores.split(",").every((store) => MEDIA_STORE.test(store.trim())))
    .optional(),
  MEDIA_MIRRORS: text.optional(),
  PRIVACY_POLICY_URL: text,
  SUPPORT_EMAIL: text.optional(),
  SECRET_KEY_CHAT: text.optional(),
  UPLOAD_KEY: text.optional(),
  UPLOAD_FORM_KEY: text,
  GUEST_PASSWORD: text.optional(),
  DEVELOPER_CODE: text.optional(),
  LIVE_CHAT_SCRIPT: text.optional(),
  GIF_KEY: text.optional(),
  IMAGE_PROVIDER_URL: text,
  ANALYTICS_KEY: text.optional(),
  ANALYTICS_URL: text.optional(),
  CRASH_REPORTS_URL: text.optional(),
  UPDATES_TAG: text,
  ADS_URL: text.optional(),
  OPEN_SOURCE_ONLY: boolean,
  ENABLE_ACTION_LOGGING: boolean,
  ENABLE_SPLASH_SCREEN: boolean,
  IOS_APP_ID: text,
  ANDROID_PACKAGE_NAME: text,
  ANDROID_STORE: text,
  ADMOB_PUBLISHER_ID: text.optional(),
  CONSENT_FORM_DEBUG_GEOGRAPHY: oneOf(["EEA", "NOT_EEA"]).optional(),
  IOS_AD_APP_ID: text.optional(),
  ANDROID_AD_APP_ID: text.optional(),
  IOS_AD_UNIT_ID: text.optional(),
  ANDROID_AD_UNIT_ID: text.optional(),
  IOS_AD_TEST_DEVICE_ID: text.optional(),
  ANDROID_AD_TEST_DEVICE_ID: text.optional(),
  IOS_CONSENT_FORM_DEBUG_DEVICE_ID: text.optional(),
  ANDROID_CONSENT_FORM_DEBUG_DEVICE_ID: text.optional(),
}) {}
