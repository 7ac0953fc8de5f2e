import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ClipboardReaderState } from "@/core/enums/ClipboardReaderState";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import { PageSeekBar } from "./pages/PageSeekBar";
import { textReaderStrings } from "./textReaderStrings";

export interface ReaderBarProps {
  theme: Theme;
  observableScreen: ObservableClipboardReaderScreen;
  screenDelegate: ClipboardReaderScreenDelegate;
  /** Stands in the header while there is no text. */
  title: string;
}

/** Where the learner is in the text, with what can be done with all of it. */
export const HeaderBar = observer(function HeaderBar(props: ReaderBarProps) {
  const { theme, observableScreen, screenDelegate, title } = props;
  const { readerState, hasText } = observableScreen;
  const { hairline, text } = getPalette(theme);
  const isEditing = readerState === ClipboardReaderState.EDIT_STATE;
  return (
    <View style={[styles.bar, { borderBottomColor: hairline }]}>
      <IconButton
        testID="BACK_BTN"
        theme={theme}
        icon="arrow-left"
        label={strings.Back}
        onPress={screenDelegate.back}
      />
      {readerState === ClipboardReaderState.SEARCH_STATE ? (
        <SearchField {...props} />
      ) : isEditing || !hasText ? (
        <DefaultText kind="heading" role="heading" numberOfLines={1} style={[styles.title, { color: text }]}>
          {isEditing ? textReaderStrings.edit : title}
        </DefaultText>
      ) : (
        <PageSeekBar
          theme={theme}
          layout={observableScreen.layout}
          pagesDelegate={screenDelegate.parts.pagesDelegate}
        />
      )}
      {isEditing ? (
        <Button
          testID="SAVE_EDIT_BTN"
          theme={theme}
          text={strings.save}
          onPress={screenDelegate.parts.textDelegate.saveEdit}
        />
      ) : hasText && readerState !== ClipboardReaderState.SEARCH_STATE ? (
        <TextActions {...props} />
      ) : null}
    </View>
  );
});

const TextActions = observer(function TextActions({
  theme,
  observableScreen,
  screenDelegate,
}: ReaderBarProps) {
  const { isSaved } = observableScreen;
  const { textDelegate, searchDelegate } = screenDelegate.parts;
  return (
    <>
      <IconButton
        testID="SAVE_TEXT_BTN"
        theme={theme}
        icon={isSaved ? "check" : "bookmark"}
        label={isSaved ? strings.savedClipboard : textReaderStrings.saveText}
        disabled={isSaved}
        onPress={textDelegate.saveClipBoard}
      />
      <IconButton
        testID="SEARCH_TEXT_BTN"
        theme={theme}
        icon="search"
        label={textReaderStrings.search}
        onPress={searchDelegate.goToSearch}
      />
    </>
  );
});

const SearchField = observer(function SearchField({
  theme,
  observableScreen,
  screenDelegate,
}: ReaderBarProps) {
  const { searchDelegate } = screenDelegate.parts;
  const { textSearch } = observableScreen;
  return (
    <TextField
      testID="SEARCH_INPUT"
      theme={theme}
      label={textReaderStrings.search}
      hidesLabel
      placeholder={textReaderStrings.search}
      icon="search"
      value={textSearch}
      autoFocus={textSearch === ""}
      returnKeyType="search"
      autoCorrect={false}
      onChangeText={searchDelegate.searchWord}
      right={
        textSearch ? (
          <IconButton
            theme={theme}
            icon="x"
            label={textReaderStrings.clearSearch}
            onPress={() => searchDelegate.searchWord("")}
          />
        ) : null
      }
      style={styles.search}
    />
  );
});

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
  },
  title: { flex: 1 },
  search: { flex: 1 },
});
