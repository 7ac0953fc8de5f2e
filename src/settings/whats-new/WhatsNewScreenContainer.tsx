/*
 * Defines the light box under its screen name and leaves the drawing to WhatsNewScreen, whose
 * onShow opens the page of news and thereby records it as read.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { openWhatsNewPage } from "./openWhatsNewPage";
import { WhatsNewScreen } from "./WhatsNewScreen";

export const WhatsNewScreenContainer = defineLightBox({
  name: ScreenName.WHATS_NEW_SCREEN,
  view: (screen) => (
    <WhatsNewScreen
      {...toLightBoxViewProps(screen)}
      onShow={() => openWhatsNewPage(screen.navigatorDelegate)}
    />
  ),
});
