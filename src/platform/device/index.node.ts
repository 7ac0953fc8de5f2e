/*
 * Fixed values describe the device; only the installation id is worked out, and it stays the same
 * as long as the storage keeps it.
 */
import { random } from "../random/index.node";
import { storage } from "../storage/index.node";
import { createGetInstallationId } from "./createGetInstallationId";
import type { Device } from "./types";

export const device: Device = {
  platform: "ios",
  model: "Test phone",
  system: "iOS",
  systemVersion: "19.0",
  systemLevel: "19",
  memory: undefined,
  appVersion: "1.0.0",
  buildNumber: "7",
  isTablet: false,
  getInstallationId: createGetInstallationId(storage, random),
};
