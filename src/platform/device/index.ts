import { nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import Constants from "expo-constants";
import type * as DeviceModule from "expo-device";
import { Platform } from "react-native";
import { random } from "../random";
import { storage } from "../storage";
import { createGetInstallationId } from "./createGetInstallationId";
import type { Device } from "./types";

// In a browser it works the device out of the browser's name, for which no start should wait.
const getDetails = () => require("expo-device") as typeof DeviceModule;

export const device = {
  platform: Platform.OS as Device["platform"],
  get model() {
    return getDetails().modelName ?? "";
  },
  get system() {
    return getDetails().osName ?? "";
  },
  get systemVersion() {
    return getDetails().osVersion ?? "";
  },
  get systemLevel() {
    const { platformApiLevel, osVersion } = getDetails();
    return String(platformApiLevel ?? osVersion?.split(".")[0] ?? "");
  },
  get memory() {
    return getDetails().totalMemory ?? undefined;
  },
  // A browser knows no installed version, only the one that was built.
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? "",
  buildNumber: nativeBuildVersion ?? undefined,
  get isTablet() {
    return Platform.OS !== "web" && getDetails().deviceType === getDetails().DeviceType.TABLET;
  },
  getInstallationId: createGetInstallationId(storage, random),
} satisfies Device;
