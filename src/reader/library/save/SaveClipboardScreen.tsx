import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { CategoryScreenFactory } from "@/wordbook/categories/CategoryScreenFactory";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { textReaderStrings } from "../../text/textReaderStrings";
import { libraryListStrings } from "../libraryListStrings";
import { SaveClipboardDelegate } from "../SaveClipboardDelegate";
import type { SavedText } from "../SavedText";
import { ObservableSaveClipboardScreen, SaveClipboardScreenDelegate } from "./SaveClipboardScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SAVE_CLIP_BOARD_SCREEN]: {
      saved: SavedText;
      /** Given by a reader for a new text: it hears of the stored one, and tells the learner. */
      onSaved?(saved: SavedText): void;
    };
  }
}

export const SaveClipboardScreenContainer = defineScreen({
  name: ScreenName.SAVE_CLIP_BOARD_SCREEN,
  topBarID: "SAVE_CLIP_BOARD_SCREEN_TOP_BAR",
  factory: CategoryScreenFactory<ParamsOf<ScreenName.SAVE_CLIP_BOARD_SCREEN>>,
  model: ({ passedProps }) => new ObservableSaveClipboardScreen(passedProps.saved),
  delegate: ({
    eventBus,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    passedProps,
    dialogDelegate,
    rootStore,
  }) => {
    const { setStore, userStore } = rootStore;
    return new SaveClipboardScreenDelegate(
      observableScreen,
      new SaveClipboardDelegate(eventBus, setStore, userStore),
      new TermPictureDelegate(
        eventBus,
        userStore,
        screenFactory.createActionMenuDelegate(),
        new RequestDialogs(dialogDelegate),
        navigatorDelegate,
      ),
      dialogDelegate,
      navigatorDelegate,
      passedProps.onSaved,
    );
  },
  title: ({ passedProps }) =>
    passedProps.onSaved ? textReaderStrings.saveText : libraryListStrings.editText,
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, title, image } = observableScreen;
    return (
      <Screen testID={ScreenName.SAVE_CLIP_BOARD_SCREEN} observableScreen={observableScreen}>
        <ScrollView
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
        </ScrollView>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16, paddingVertical: 16 },
  picture: { borderRadius: corners.card },
  wide: { alignSelf: "stretch" },
});
