/*
 * Shows the form in which the learner names a saved text and picks its picture. The model starts
 * from the record that was passed in, the fields display its title and image, and the delegate's
 * handlers write changes back to it. The record itself changes only on saving, so leaving the
 * screen drops the edits. The same form serves new and stored texts, and the presence of `onSaved`
 * tells them apart.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { textReaderStrings } from "../../text/textReaderStrings";
import { libraryListStrings } from "../libraryListStrings";
import {
  ObservableSaveClipboardScreen,
  SaveClipboardScreenDelegate,
  type SaveTextParams,
} from "./SaveClipboardScreenDelegate";

/**
 * Merges the parameters of this screen into the shared interface, so that passing the wrong ones
 * is a type error.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SAVE_CLIP_BOARD_SCREEN]: SaveTextParams;
  }
}

/**
 * The Save button is disabled for a name of nothing but spaces, but the keyboard's submit key
 * calls `save` directly, so `save` has to make the same check itself.
 */
export const SaveClipboardScreenContainer = defineScreen({
  name: ScreenName.SAVE_CLIP_BOARD_SCREEN,
  topBarID: "SAVE_CLIP_BOARD_SCREEN_TOP_BAR",
  // Runs with the passed record, so `saved` must be given whenever the screen is opened.
  model: ({ passedProps }) => new ObservableSaveClipboardScreen(passedProps.saved),
  delegate: (screen) => new SaveClipboardScreenDelegate(screen),
  // With a callback the text is new and the title offers to save it; without one a stored text is
  // being edited.
  title: ({ passedProps }) =>
    passedProps.onSaved ? textReaderStrings.saveText : libraryListStrings.editText,
  view: ({ observableScreen, screenDelegate }) => {
    // An empty image falls back to the clipboard picture below, so `link` is only called with a
    // value.
    const { screenLayout, title, image } = observableScreen;
    return (
      <Screen testID={ScreenName.SAVE_CLIP_BOARD_SCREEN} observableScreen={observableScreen}>
        <PageScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
        >
          <Picture
            source={image ? { uri: link(image) } : Images.CLIP_BOARD}
            width={144}
            height={144}
            fit="cover"
            style={styles.picture}
          />
          <Button
            testID="TEXT_PICTURE_BTN"
            kind="text"
            icon="image"
            text={libraryListStrings.choosePicture}
            onPress={screenDelegate.choosePhoto}
          />
          <TextField
            testID="TEXT_NAME_INPUT"
            label={libraryListStrings.name}
            placeholder={libraryListStrings.namePlaceholder}
            maxLength={100}
            selectTextOnFocus
            value={title}
            onChangeText={screenDelegate.changeTitle}
            onSubmitEditing={screenDelegate.save}
            style={styles.wide}
          />
          <Button
            testID="SAVE_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.Save}
            disabled={!title.trim()}
            style={styles.wide}
            onPress={screenDelegate.save}
          />
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * The column centres its children; `wide` stretches the field and the Save button across it, while
 * the picture keeps its 144 by 144.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16, paddingVertical: 16 },
  picture: { borderRadius: corners.card },
  wide: { alignSelf: "stretch" },
});
