/*
 * Puts the system's tracking question through Expo. Only an undetermined status can still be
 * asked, and `ask` drops the answer, so its caller learns just that the question is over.
 */
import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import type { Tracking } from "./types";

export const tracking = {
  // On Android the library says "granted".
  canAsk: async () => (await getTrackingPermissionsAsync()).status === PermissionStatus.UNDETERMINED,
  async ask() {
    await requestTrackingPermissionsAsync();
  },
} satisfies Tracking;
