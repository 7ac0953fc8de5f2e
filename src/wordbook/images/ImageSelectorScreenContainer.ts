import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ImageSelectorScreen } from "./ImageSelectorScreen";
import { ImageSelectorScreenDelegate } from "./ImageSelectorScreenDelegate";
import { ImageSelectorScreenIds as Ids } from "./ImageSelectorScreenIds";
import { ObservableImageSelectorScreen } from "./ObservableImageSelectorScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.IMAGE_SELECTOR_SCREEN]: {
      /** To search for at once. */
      text?: string;
      /** Called with the addresses of the chosen pictures, once the screen has closed. */
      uploadImages(urls: readonly string[]): void;
    };
  }
}

export const ImageSelectorScreenContainer = defineScreen({
  name: ScreenName.IMAGE_SELECTOR_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.IMAGE_SELECTOR_SCREEN, { testID: Ids.TOP_BAR }),
  model: ({ componentId, passedProps }) => new ObservableImageSelectorScreen(componentId, passedProps.text),
  delegate: ({ eventBus, passedProps, observableScreen, screenFactory, navigatorDelegate }) =>
    new ImageSelectorScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
      passedProps.uploadImages,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    new ObservableTitleTopBar(
      strings.Type_to_search_images,
      createBackButton(() => navigatorDelegate.dismissScreen()),
      new ObservableTopBarButton(Ids.DONE_BTN, strings.Done, null, screenDelegate.uploadImages),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.resetSearch(),
  view: ImageSelectorScreen,
});
