/*
 * Checks how raw settings become the environment of the app, by running createRawEnv and then
 * resolveEnv on each case. An address given for one service wins over SERVER_URL, and that wins
 * over the origin of the page. A production build for a phone has no server to fall back on, so
 * what it lacks ends in a single error message that lists the variables to set.
 */
import { isSchemaError } from "../validator/SchemaError";
import { createRawEnv } from "./createRawEnv";
import type { Environment } from "./environment";
import { resolveEnv } from "./resolveEnv";

const store = { platform: "ios", isProduction: true } as const;
const required = {
  SERVER_URL: "https://tovi.example",
  PRIVACY_POLICY_URL: "https://p.example",
  IOS_APP_ID: "1",
};

/**
 * Gives the message of a schema error, and an empty string when the settings resolve, so
 * `toBe("")` below means success. Other errors are thrown on, or a bug would pass for a missing
 * setting.
 */
const failureOf = (environment: Environment, platform: "ios" | "android" = "ios"): string => {
  try {
    resolveEnv(createRawEnv(environment, { ...store, platform }));
    return "";
  } catch (error) {
    if (!isSchemaError(error)) throw error;
    return error.message;
  }
};

it("asks the server of the page, else the one on this machine, unless it is told another", () => {
  const page = { platform: "web", pageOrigin: "http://tovi.local:4747", isProduction: true } as const;
  expect(resolveEnv(createRawEnv({}, page)).API_URL).toBe("http://tovi.local:4747/api");
  expect(resolveEnv(createRawEnv({}, { ...store, isProduction: false })).COURSE_URL).toMatch(
    /^http:\/\/localhost:\d+\/course\/$/,
  );
  const told = { SERVER_URL: "https://a.example", API_URL: "https://b.example/v1" };
  expect(resolveEnv(createRawEnv(told, page))).toMatchObject({
    API_URL: "https://b.example/v1",
    SSO_URL: "https://a.example/sso",
  });
});

it("a build for the stores names every setting that it is missing", () => {
  expect(failureOf({})).toBe(
    "This build is missing settings, or has wrong ones: set EXPO_PUBLIC_SERVER_URL, " +
      "EXPO_PUBLIC_PRIVACY_POLICY_URL, EXPO_PUBLIC_IOS_APP_ID in its environment.",
  );
  expect(failureOf({ ...required, CONSENT_FORM_DEBUG_GEOGRAPHY: "MARS" })).toContain(
    "set EXPO_PUBLIC_CONSENT_FORM_DEBUG_GEOGRAPHY in",
  );
  // The slash at the end is enough to make the address a wrong one.
  expect(failureOf({ ...required, SERVER_URL: "https://tovi.example/" })).toContain("EXPO_PUBLIC_SERVER_URL");
  expect(failureOf(required)).toBe("");
  // The same settings without IOS_APP_ID satisfy an Android build.
  const { IOS_APP_ID: _, ...forAndroid } = required;
  expect(failureOf(forAndroid, "android")).toBe("");
});

it("a build for the stores sends no reports and asks for no ads, unless it is told where", () => {
  const env = resolveEnv(createRawEnv(required, store));
  expect([env.ADS_URL, env.ANALYTICS_URL, env.CRASH_REPORTS_URL]).toEqual([undefined, undefined, undefined]);
});

it("turns switches into booleans and keeps settings it does not know", () => {
  // EXTRA is added after createRawEnv, so it is the resolver that has to let it through.
  const env = resolveEnv({ ...createRawEnv({ ...required, OPEN_SOURCE_ONLY: "true" }, store), EXTRA: "x" });
  expect(env).toMatchObject({ OPEN_SOURCE_ONLY: true, ENABLE_ACTION_LOGGING: false, EXTRA: "x" });
  expect(env).not.toHaveProperty("SECRET_KEY_CHAT");
});
