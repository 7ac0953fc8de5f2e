/*
 * Shows a searchable list of languages and hands the chosen one to its owner. The search text is
 * the picker's own state, while the marks come from outside: a tap calls `onSelect` and changes no
 * mark by itself. The languages are filtered at each drawing, so a new search and a new list of
 * languages both take effect at once.
 */
import { type ReactElement, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { getOwnName, isLanguageNamed, nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { corners, getPageMargin } from "@/core/theme/measures";
import { ChoiceMark } from "../controls/ChoiceMark";
import { StateView } from "../controls/StateView";
import { TextField } from "../controls/TextField";
import type { Layout } from "../styles/Layout";
import { usePalette } from "../styles/ThemeContext";
import { FlagRow } from "./FlagRow";
import { languagePickerStrings } from "./languagePickerStrings";

interface LanguagePickerItemProps {
  language: RemoteConfig["languages"][number];
  /**
   * Decides the radio mark and whether `selectedNote` is shown; without it the note is left out
   * even when given.
   */
  isSelected: boolean;
  /** Says why it is marked. */
  selectedNote?: string;
  onSelect(): void;
}

/** A language to choose, with the name that its speakers give it below. */
function LanguagePickerItem({ language, isSelected, selectedNote, onSelect }: LanguagePickerItemProps) {
  const { languageCode, countryCode, fullName } = language;
  const name = nameLanguage(languageCode);
  // "any" is no real language and has no speakers' name, so it gets a fixed text. The parts of the
  // note are then joined without blanks: "Deutsch" below "German" with the reason "Yours" gives
  // "Deutsch · Yours", while a name equal to the title is not repeated.
  const note = languageCode === "any" ? strings.Language_Picker_title : getOwnName(languageCode);
  return (
    <FlagRow
      testID={`SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME_${fullName}`}
      countryCode={countryCode}
      text={name}
      note={[note === name ? "" : note, isSelected ? selectedNote : ""].filter(Boolean).join(" · ")}
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
    >
      <ChoiceMark role="radio" isSelected={isSelected} />
    </FlagRow>
  );
}

/**
 * The whole entry of the remote configuration goes to `onSelect`, not just its code.
 */
export type OfferedLanguage = RemoteConfig["languages"][number];

interface Props {
  screenLayout: Layout;
  /**
   * The language code serves as the list's key, so no code may occur twice.
   */
  languages: readonly OfferedLanguage[];
  /** Marked, with the reason why. */
  marked?: { codes: readonly string[]; note?: string };
  /**
   * Stands above the search field and scrolls away with it.
   */
  header?: ReactElement;
  onSelect(language: OfferedLanguage): void;
}

/** Languages to choose from, found by any of their names. */
export function LanguagePicker(props: Props) {
  const { screenLayout, languages, marked, header, onSelect } = props;
  // Each keystroke draws the list anew. The header is passed as an element, so the field stays
  // mounted and keeps its focus; a component function written inline would be a new type every
  // time and mount it again.
  const [search, setSearch] = useState("");
  const palette = usePalette();
  // The rounded corners go by the place in `found`, not in `languages`: of three matches the first
  // is rounded above and the third below, and a single match on both sides.
  const found = languages.filter(({ languageCode }) => isLanguageNamed(languageCode, search));
  return (
    <FlatList
      testID="LANGUAGE_LIST"
      data={found}
      keyExtractor={({ languageCode }) => languageCode}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      ListHeaderComponent={
        <View style={styles.header}>
          {header}
          <TextField
            testID="LANGUAGE_SEARCH_INPUT"
            icon="search"
            label={languagePickerStrings.findLanguage}
            hidesLabel
            placeholder={languagePickerStrings.findLanguage}
            autoCorrect={false}
            value={search}
            onChangeText={setSearch}
          />
        </View>
      }
      ListEmptyComponent={<StateView kind="empty" text={languagePickerStrings.noLanguage} />}
      renderItem={({ item, index }) => (
        <View
          style={[
            styles.item,
            { backgroundColor: palette.surface },
            index === 0 ? styles.first : undefined,
            index === found.length - 1 ? styles.last : undefined,
          ]}
        >
          <LanguagePickerItem
            language={item}
            isSelected={marked?.codes.includes(item.languageCode) ?? false}
            selectedNote={marked?.note}
            onSelect={() => onSelect(item)}
          />
        </View>
      )}
    />
  );
}

/**
 * `flexGrow` lets the content fill the screen when few or no languages are found. `overflow` clips
 * a row's background, also its pressed colour, to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 32 },
  item: { overflow: "hidden" },
  first: { borderTopLeftRadius: corners.card, borderTopRightRadius: corners.card },
  last: { borderBottomLeftRadius: corners.card, borderBottomRightRadius: corners.card },
  header: { gap: 16, paddingVertical: 16 },
});
