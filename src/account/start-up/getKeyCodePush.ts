import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import { developerMode } from "@/state/settings/developerMode";

/** The channel that this device takes its updates from: in developer mode, those that are still being tried out. */
export async function getKeyCodePush(): Promise<string> {
  const mode = (await developerMode.isOn()) ? "dev" : "pro";
  return get(`${mode}KeyCodePush${Platform.isIos ? "Ios" : "Android"}`);
}
