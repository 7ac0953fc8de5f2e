/*
 * Shows a light box with a search field and a grid of pictures, three to a row. The model holds
 * the term that was last searched for and the addresses found; the delegate reads that term,
 * empties the list and fills it again page by page. A touch hands the address to setAvatar of
 * whoever opened the light box.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { SearchField } from "@/ui-framework/controls/SearchField";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { ObservableSelectImage, SelectImageDelegate, type SelectImageParams } from "./SelectImageDelegate";

/**
 * Merges into the shared ScreenParams, which ties the name of this light box to the parameters it
 * is opened with.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SELECT_IMAGE_POPUP]: SelectImageParams;
  }
}

/** A search and the pictures that it found; a touch chooses one. */
export const SelectImageContainer = defineLightBox({
  name: ScreenName.SELECT_IMAGE_POPUP,
  model: ({ passedProps }) => new ObservableSelectImage(passedProps.term),
  delegate: (screen) => new SelectImageDelegate(screen),
  // With a blank term this does nothing, and the field takes the focus instead.
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  view: (screen) => {
    const { navigatorDelegate, observableScreen, passedProps, screenDelegate } = screen;
    const { quiet } = usePalette();
    const { photosFromStore, screenLayout, term } = observableScreen;
    // What is being typed is kept apart from the term, so typing starts no search; only submitting
    // does.
    const [text, setText] = useState(term);
    const select = (address: string) => {
      // Closes first, so anything that setAvatar opens comes after this light box has been told to
      // go.
      navigatorDelegate.dismissLightBox();
      passedProps.setAvatar(address);
    };
    return (
      <SheetFrame {...screen} testID="SELECT_IMAGE_SCREENS" label={termStrings.searchPictures}>
        <View style={{ height: screenLayout.height * 0.7, gap: 12 }}>
          <SearchField
            label={termStrings.searchPictures}
            autoFocus={!passedProps.term.trim()}
            value={text}
            onChangeText={setText}
            onSubmitEditing={() => {
              // A blank submission leaves the last term and its pictures alone.
              if (!text.trim()) return;
              // Has to be set before the search, which takes the term from the model.
              observableScreen.term = text.trim();
              screenDelegate.search();
            }}
          />
          {/* Nobody has looked for anything yet. */}
          {term ? (
            <PagedListView
              list={photosFromStore}
              numColumns={3}
              columnWrapperStyle={styles.row}
              contentContainerStyle={styles.list}
              renderItem={({ item, index }) => (
                <Touchable
                  testID={`SELECT_IMAGE_${index}`}
                  aria-label={formatString(termStrings.choosePicture, index + 1)}
                  shrinks
                  style={[styles.cell, { backgroundColor: quiet }]}
                  onPress={() => select(item)}
                >
                  <Picture source={{ uri: item }} fit="cover" style={styles.image} />
                </Touchable>
              )}
              empty={<StateView kind="empty" text={termStrings.noPictures} />}
            />
          ) : null}
        </View>
      </SheetFrame>
    );
  },
});

/**
 * Cells grow to share a row. The greatest width keeps a lone picture in the last row at about a
 * third instead of letting it fill the row.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 8 },
  row: { gap: 8 },
  cell: { flexGrow: 1, flexBasis: 0, maxWidth: "32.5%", aspectRatio: 1, borderRadius: 8, overflow: "hidden" },
  image: { width: "100%", height: "100%" },
});
