/*
 * Draws the form in which a kept page gets its name: one text field and a save button. The text
 * lives in the model, not in the field: each keystroke goes to the delegate, which writes it to
 * the model, and the changed model draws the field again. The done key of the keyboard and the
 * button run the same save.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { webReaderStrings } from "../../webReaderStrings";
import type { ObservableSaveWebBookmarkScreen } from "./ObservableSaveWebBookmarkScreen";
import type { SaveWebBookmarkScreenDelegate } from "./SaveWebBookmarkScreenDelegate";

interface Props {
  observableScreen: ObservableSaveWebBookmarkScreen;
  screenDelegate: SaveWebBookmarkScreenDelegate;
}

/**
 * The observer wrapper redraws the form when an observable that it read changes. Without it the
 * field would keep its old value while the learner types.
 */
export const SaveBookmarkScreen = observer(function SaveBookmarkScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { page } = usePalette();
  // Reading these during the render is what subscribes to them. An empty name also takes the clear
  // button away, while one of spaces keeps it.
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
