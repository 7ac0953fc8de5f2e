/*
 * Draws the search field of the translator. Typing goes through the delegate into the model and
 * comes back as the field's value, while the return key and the arrow button both submit what the
 * model then holds.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { dictionaryStrings } from "../dictionaryStrings";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
}

/** A view of its own, so that typing draws nothing else again. */
export const TranslateSearch = observer(function TranslateSearch(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { searchInput } = observableScreen;
  // `submit` is wrapped in arrows because it takes an optional text, and an event passed in its
  // place would be used as that text. The button goes away with the last character, and focus is
  // asked for only while the field is empty.
  return (
    <TextField
      testID="TRANSLATE_INPUT"
      label={dictionaryStrings.typeToTranslate}
      placeholder={dictionaryStrings.typeToTranslate}
      hidesLabel
      autoFocus={!searchInput}
      value={searchInput}
      returnKeyType="search"
      onChangeText={screenDelegate.setSearchInput}
      onSubmitEditing={() => screenDelegate.submit()}
      right={
        searchInput ? (
          <IconButton
            testID="TRANSLATE_BTN"
            icon="arrow-right"
            label={strings.Translate}
            onPress={() => screenDelegate.submit()}
          />
        ) : undefined
      }
      style={styles.field}
    />
  );
});

/**
 * Read only at render time, so it may be declared after the component.
 */
const styles = StyleSheet.create({ field: { marginHorizontal: 16, marginVertical: 8 } });
