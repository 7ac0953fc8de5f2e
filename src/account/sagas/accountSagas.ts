/*
 * Lists the makers of the account sagas, split into public ones and those for a signed-in user.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { adSource } from "@/state/ads/adSource";
import { AdSaga } from "../ad/AdSaga";
import { AdService } from "../ad/AdService";
import { AuthSaga } from "./AuthSaga";
import { UserSaga } from "./UserSaga";

function createAdSaga(): AdSaga | null {
  // Without an ad source there is no ad saga; the views are imported only when the service asks
  // for them.
  if (!adSource) return null;
  const ads = new AdService(adSource.url, async () => (await import("../ad/createAdViews")).createAdViews());
  return new AdSaga(ads, adSource.adUnitId);
}

export const accountSagas: SagaTables = {
  publicSagas: [(services) => new AuthSaga(services), createAdSaga],
  protectedSagas: [(services) => new UserSaga(services)],
};
