import { observer } from "mobx-react-lite";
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
import { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import {
  ObservableSaveWebBookmarkScreen,
  SaveWebBookmarkScreenDelegate,
} from "./SaveWebBookmarkScreenDelegate";

interface Props {
  observableScreen: ObservableSaveWebBookmarkScreen;
  screenDelegate: SaveWebBookmarkScreenDelegate;
}

const SaveBookmarkScreen = observer(function SaveBookmarkScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { page } = usePalette();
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
        <Button testID="SAVE_BTN" size={ButtonSize.LARGE} text={strings.save} onPress={screenDelegate.save} />
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({ form: { gap: 24, paddingVertical: 24 } });

export const SaveWebBookmarkScreenContainer = defineScreen({
  name: ScreenName.SAVE_WEB_BOOK_MARK_SCREEN,
  topBarID: "SAVE_WEB_BOOK_MARK_SCREEN_TOP_BAR",
  model: ({ passedProps }) => new ObservableSaveWebBookmarkScreen(passedProps.title),
  delegate: ({ eventBus, passedProps, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) => {
    const { setStore } = rootStore;
    return new SaveWebBookmarkScreenDelegate(
      observableScreen,
      passedProps,
      new WebBookmarkDelegate(eventBus, setStore),
      new WebArticleDelegate(eventBus, setStore),
      dialogDelegate,
      navigatorDelegate,
    );
  },
  title: ({ passedProps }) =>
    passedProps.isEdit ? webReaderStrings.renameBookmark : webReaderStrings.addBookmark,
  view: ({ observableScreen, screenDelegate }) => (
    <SaveBookmarkScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
