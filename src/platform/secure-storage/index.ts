import * as SecureStore from "expo-secure-store";
import { createChunkedStorage } from "./createChunkedStorage";
import type { SecureStorage } from "./types";

// Reminders and downloads run while the phone is locked, and secrets must not travel in backups.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage = createChunkedStorage({
  getItemAsync: (key) => SecureStore.getItemAsync(key, options),
  setItemAsync: (key, value) => SecureStore.setItemAsync(key, value, options),
  deleteItemAsync: (key) => SecureStore.deleteItemAsync(key, options),
}) satisfies SecureStorage;
