/*
 * Defines the screen that names a page to be kept, with its model, delegate, title and form in one
 * place. The title that the caller passes fills the model, the field shows the model's name, and
 * typing goes back to it through the delegate. Saving reads the name from the model, so the form
 * hands over no text when it is pressed.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../../webReaderStrings";
import {
  ObservableSaveWebBookmarkScreen,
  type SaveBookmarkParams,
  SaveWebBookmarkScreenDelegate,
} from "./SaveWebBookmarkScreenDelegate";

/**
 * Ties the screen's name to its parameters, so that the compiler can check what is passed to it.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SAVE_WEB_BOOK_MARK_SCREEN]: SaveBookmarkParams;
  }
}

export const SaveWebBookmarkScreenContainer = defineScreen({
  name: ScreenName.SAVE_WEB_BOOK_MARK_SCREEN,
  topBarID: "SAVE_WEB_BOOK_MARK_SCREEN_TOP_BAR",
  // The passed title is only the first value. What is typed later changes the model and leaves
  // passedProps as they were.
  model: ({ passedProps }) => new ObservableSaveWebBookmarkScreen(passedProps.title),
  delegate: (screen) => new SaveWebBookmarkScreenDelegate(screen),
  // Only the wording depends on isEdit; the form is the same for a new bookmark and a renamed one.
  title: ({ passedProps }) =>
    passedProps.isEdit ? webReaderStrings.renameBookmark : webReaderStrings.addBookmark,
  view: ({ observableScreen, screenDelegate }) => {
    // A hook, so it has to run on each render, before anything that could return early.
    const { page } = usePalette();
    // The name fills the field and also decides whether the clear button is there.
    const { name, screenLayout } = observableScreen;
    return (
      <Screen
        testID="SAVE_WEB_BOOK_MARK_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <View style={[styles.form, { marginHorizontal: getPageMargin(screenLayout.width) }]}>
          <TextField
            testID="BOOKMARK_NAME_INPUT"
            label={strings.Title}
            placeholder={strings.enterAName}
            value={name}
            autoFocus
            returnKeyType="done"
            onChangeText={screenDelegate.changeWebBookmarkName}
            onSubmitEditing={screenDelegate.save}
            right={
              name ? (
                <IconButton
                  testID="CLEAR_BTN"
                  icon="x"
                  label={webReaderStrings.clear}
                  onPress={screenDelegate.clearSearchInput}
                />
              ) : null
            }
          />
          <Button
            testID="SAVE_BTN"
            size={ButtonSize.LARGE}
            text={strings.save}
            onPress={screenDelegate.save}
          />
        </View>
      </Screen>
    );
  },
});

/**
 * The side margin is missing here because it follows from the width of the screen and is worked
 * out on each render.
 */
const styles = StyleSheet.create({ form: { gap: 24, paddingVertical: 24 } });
