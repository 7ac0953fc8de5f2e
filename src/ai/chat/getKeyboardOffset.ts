import { get } from "@/core/config/remoteSettings";
import { device } from "@/platform/device";

/** Some versions of the systems report the keyboard's place wrongly; the remote settings make up for it. */
export function getKeyboardOffset(): number {
  const { ios, android, levelsIos, levelsAndroid } = get("offsetKeyBoard");
  const offsets = {
    ios: levelsIos[device.systemLevel] ?? ios,
    android: levelsAndroid[device.systemLevel] ?? android,
    web: 0,
  };
  return offsets[device.platform];
}
