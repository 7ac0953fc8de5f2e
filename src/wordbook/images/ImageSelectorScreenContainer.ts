/*
 * Wires the picture selector together from a separate model, delegate and view. The factories run
 * against the opened screen: the passed text fills the model, and the passed callback goes to the
 * delegate. The top bar and the mount hook then reach the screen's behaviour through the delegate
 * alone.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ImageSelectorScreen } from "./ImageSelectorScreen";
import { ImageSelectorScreenDelegate } from "./ImageSelectorScreenDelegate";
import { ObservableImageSelectorScreen } from "./ObservableImageSelectorScreen";

/**
 * Declared beside the container, so the parameters are known by type wherever this module is part
 * of the program.
 */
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
  topBarID: "IMAGE_SELECTOR_TOP_BAR",
  // An absent text is passed as undefined, which lets the constructor's default of an empty string
  // apply.
  model: ({ passedProps }) => new ObservableImageSelectorScreen(passedProps.text),
  delegate: ({ eventBus, passedProps, observableScreen, navigatorDelegate, dialogDelegate }) =>
    new ImageSelectorScreenDelegate(
      eventBus,
      observableScreen,
      dialogDelegate,
      navigatorDelegate,
      passedProps.uploadImages,
    ),
  // Back only dismisses, so the opener's callback is not run and the choice is dropped.
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    new ObservableTitleTopBar({
      title: strings.Type_to_search_images,
      left: createBackButton(() => navigatorDelegate.dismissScreen()),
      right: new ObservableTopBarButton({
        testID: "DONE_BTN",
        text: strings.Done,
        onPress: screenDelegate.uploadImages,
      }),
    }),
  // The passed text is already the model's input by now, so the first search needs no path of its
  // own.
  onMount: ({ screenDelegate }) => screenDelegate.resetSearch(),
  view: ImageSelectorScreen,
});
