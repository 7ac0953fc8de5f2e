/*
 * Declares the screen for finding and choosing pictures: its model, delegate, top bar and view.
 * The text from the opening screen becomes the model's input, and mounting searches for it at
 * once. Later input goes from the field through the delegate into the model, which the field and
 * the grid observe separately. Done uploads the choice, while Back closes the screen without
 * calling the opener.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ImageList } from "./ImageList";
import {
  type ImageSelectorParams,
  ImageSelectorScreenDelegate,
  ObservableImageSelectorScreen,
} from "./ImageSelectorScreenDelegate";

/**
 * Ties the screen name to its parameters, so that opening the screen is checked by type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.IMAGE_SELECTOR_SCREEN]: ImageSelectorParams;
  }
}

export const ImageSelectorScreenContainer = defineScreen({
  name: ScreenName.IMAGE_SELECTOR_SCREEN,
  topBarID: "IMAGE_SELECTOR_TOP_BAR",
  model: ({ passedProps }) => new ObservableImageSelectorScreen(passedProps.text),
  // The delegate gets the whole open screen and takes the bus, dialogs and navigator from it when
  // needed.
  delegate: (screen) => new ImageSelectorScreenDelegate(screen),
  // `uploadImages` can be passed bare because it is an arrow function held in a field and so keeps
  // its `this`.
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
  // Without a passed text the input is empty, and `resetSearch` returns before asking for
  // anything.
  onMount: ({ screenDelegate }) => screenDelegate.resetSearch(),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen testID="IMAGE_SELECTOR_SCREEN" observableScreen={observableScreen}>
      <SearchInput observableScreen={observableScreen} screenDelegate={screenDelegate} />
      <ImageList observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});

interface SearchInputProps {
  observableScreen: ObservableImageSelectorScreen;
  screenDelegate: ImageSelectorScreenDelegate;
}

/** A view of its own, so that typing does not draw the pictures again. */
const SearchInput = observer(function SearchInput({ observableScreen, screenDelegate }: SearchInputProps) {
  // Submitting runs the same method as mounting, so an unchanged text does not search again.
  return (
    <SearchField
      testID="IMAGE_SEARCH_INPUT"
      label={strings.Type_to_search_images}
      autoFocus={!observableScreen.images.items}
      value={observableScreen.input}
      onChangeText={screenDelegate.onChangeInput}
      onSubmitEditing={screenDelegate.resetSearch}
      style={styles.input}
    />
  );
});

const styles = StyleSheet.create({ input: { marginHorizontal: 16, marginVertical: 12 } });
