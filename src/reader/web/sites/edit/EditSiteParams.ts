import { ScreenName } from "@/core/enums/ScreenName";
import type { FavoriteSite } from "../FavoriteSite";

export interface EditSiteParams {
  site: FavoriteSite;
  /** The site is in the learner's list already. */
  isUpdate: boolean;
  onSaved?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SITE_SCREEN]: EditSiteParams;
  }
}
