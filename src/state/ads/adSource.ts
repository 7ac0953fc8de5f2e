import { env } from "@/core/config/env";
import { Platform } from "@/core/config/Platform";

const url = env.ADS_URL;
const adUnitId = Platform.isAndroid ? env.ANDROID_AD_UNIT_ID : env.IOS_AD_UNIT_ID;

/** Where this build takes its ads from; nothing in a build without ads. */
export const adSource = url && adUnitId ? { url, adUnitId } : undefined;
