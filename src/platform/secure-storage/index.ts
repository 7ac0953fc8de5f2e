import * as SecureStore from "expo-secure-store";
import { createChunkedStorage } from "./createChunkedStorage";
import type { SecureStorage } from "./types";

// Reminders and downloads run while the phone is locked, and most secrets must not travel in backups.
const { AFTER_FIRST_UNLOCK, AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY } = SecureStore;

export const secureStorage = createChunkedStorage({
  getItemAsync: (key) => SecureStore.getItemAsync(key),
  setItemAsync: (key, value, moves) =>
    SecureStore.setItemAsync(key, value, {
      keychainAccessible: moves ? AFTER_FIRST_UNLOCK : AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
  deleteItemAsync: (key) => SecureStore.deleteItemAsync(key),
}) satisfies SecureStorage;
