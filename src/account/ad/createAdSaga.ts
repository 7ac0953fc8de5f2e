/*
 * Builds the ad saga, or returns null without an ad source; the views are imported on first use.
 */
import { adSource } from "@/state/ads/adSource";
import { AdSaga } from "./AdSaga";
import { AdService } from "./AdService";

export function createAdSaga(): AdSaga | null {
  if (!adSource) return null;
  const ads = new AdService(adSource.url, async () => (await import("./createAdViews")).createAdViews());
  return new AdSaga(ads, adSource.adUnitId);
}
