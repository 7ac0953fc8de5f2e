/*
 * Defines a light box for choosing a picture: the passed term goes into the model, a search starts
 * on mounting, and the view reports one chosen address. That address reaches the opener through
 * setAvatar, and no result is given when the light box closes without a choice.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { termStrings } from "../termStrings";
import { ObservableSelectImage } from "./ObservableSelectImage";
import { SelectImage } from "./SelectImage";
import { SelectImageDelegate } from "./SelectImageDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * The type picks the service that is searched; the term is the first text to search for.
     */
    [ScreenName.SELECT_IMAGE_POPUP]: {
      /** "giphy" for moving pictures. */
      type: "giphy" | "internet";
      term: string;
      /** Gets the address of the chosen picture. */
      setAvatar(address: string): void;
    };
  }
}

export const SelectImageContainer = defineLightBox({
  name: ScreenName.SELECT_IMAGE_POPUP,
  // This model keeps the term just as it was passed, with spaces around it if there are any.
  model: ({ passedProps }) => new ObservableSelectImage(passedProps.term),
  delegate: ({ eventBus, observableScreen, passedProps, rootStore }) =>
    new SelectImageDelegate(eventBus, observableScreen, rootStore.networkStore, passedProps.type),
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  view: (screen) => {
    const { screenLayout } = screen.observableScreen;
    return (
      <SheetFrame
        {...toLightBoxViewProps(screen)}
        testID="SELECT_IMAGE_SCREENS"
        label={termStrings.searchPictures}
      >
        <SelectImage
          screenLayout={screenLayout}
          observableScreen={screen.observableScreen}
          screenDelegate={screen.screenDelegate}
          onSelect={(address) => {
            // The light box is dismissed before the opener hears of the address.
            screen.navigatorDelegate.dismissLightBox();
            screen.passedProps.setAvatar(address);
          }}
        />
      </SheetFrame>
    );
  },
});
