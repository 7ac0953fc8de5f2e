import { baseConstants } from "@/core/config/baseConstants";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

/** For trying out what is not released yet. It belongs to this device, whoever is signed in. */
export const developerMode = {
  isOn: async (): Promise<boolean> =>
    (await KeyValueStorage.getString(baseConstants.key_dev_mode).catch(() => undefined)) === "true",

  set: (isOn: boolean) => KeyValueStorage.saveString(baseConstants.key_dev_mode, String(isOn)),
};
