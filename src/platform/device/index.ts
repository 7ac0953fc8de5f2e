import { nativeApplicationVersion, nativeBuildVersion } from "expo-application";
import Constants from "expo-constants";
import {
  DeviceType,
  deviceType,
  modelName,
  osName,
  osVersion,
  platformApiLevel,
  totalMemory,
} from "expo-device";
import { Platform } from "react-native";
import { random } from "../random";
import { storage } from "../storage";
import { createGetInstallationId } from "./createGetInstallationId";
import type { Device } from "./types";

export const device = {
  platform: Platform.OS as Device["platform"],
  model: modelName ?? "",
  system: osName ?? "",
  systemVersion: osVersion ?? "",
  systemLevel: String(platformApiLevel ?? osVersion?.split(".")[0] ?? ""),
  memory: totalMemory ?? undefined,
  // A browser knows no installed version, only the one that was built.
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? "",
  buildNumber: nativeBuildVersion ?? undefined,
  isTablet: deviceType === DeviceType.TABLET,
  getInstallationId: createGetInstallationId(storage, random),
} satisfies Device;
