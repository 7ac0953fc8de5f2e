/*
 * Shows a searchable list of languages and hands the touched one to the caller. The typed text is
 * the only state kept here: each change filters the languages anew, and the list draws what is
 * left as one card. Which rows are marked comes from the props, so a touch changes no mark until
 * the caller passes other codes.
 */
import Feather from "@expo/vector-icons/Feather";
import { type ReactElement, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import type { Theme } from "@/core/enums/Theme";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { strings } from "@/core/strings/strings";
import { corners, getPageMargin } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { FlagRow } from "./FlagRow";
import { SetFormIds } from "./SetFormIds";
import { setStrings } from "./setStrings";

/**
 * Taken from the remote config's own list, so it follows that type when its fields change.
 */
export type Language = RemoteConfig["languages"][number];

interface Props {
  theme: Theme;
  screenLayout: Layout;
  languages: readonly Language[];
  /** Marked, with the reason why. */
  marked?: { codes: readonly string[]; note?: string };
  /**
   * Stands above the search field and scrolls away together with it.
   */
  header?: ReactElement;
  /**
   * Gets the whole language, not just its code. Marked rows can be touched too, so the caller must
   * be ready for a language that is already marked.
   */
  onSelect(language: Language): void;
}

/** As its speakers write it, for everybody who looks for their own. */
const getOwnName = (languageCode: string) =>
  languageTable.find(({ code }) => code === languageCode)?.globalName ?? "";

/** Languages to choose from, found by their English name or by their own. */
export function LanguagePicker(props: Props) {
  const { theme, screenLayout, languages, marked, header, onSelect } = props;
  const [search, setSearch] = useState("");
  const palette = getPalette(theme);
  // Trimmed, so that a space left by the keyboard does not hide every row. An empty search is part
  // of any name and keeps the full list.
  const wanted = search.trim().toLowerCase();
  // The line break keeps the two names apart: with "German" and "Deutsch", "deu" finds the row but
  // "mand" does not, though it would if the names were simply joined. The order of the languages
  // stays as given.
  const found = languages.filter(({ languageCode, fullName }) =>
    `${fullName}\n${getOwnName(languageCode)}`.toLowerCase().includes(wanted),
  );
  return (
    <FlatList
      testID={SetFormIds.LANGUAGE_LIST}
      data={found}
      keyExtractor={({ languageCode }) => languageCode}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      ListHeaderComponent={
        <View style={styles.header}>
          {header}
          <TextField
            testID={SetFormIds.SEARCH_INPUT}
            theme={theme}
            icon="search"
            label={setStrings.findLanguage}
            hidesLabel
            placeholder={setStrings.findLanguage}
            autoCorrect={false}
            value={search}
            onChangeText={setSearch}
          />
        </View>
      }
      ListEmptyComponent={<StateView theme={theme} kind="empty" text={setStrings.noLanguage} />}
      renderItem={({ item, index }) => {
        const { languageCode, countryCode, fullName } = item;
        // Without `marked`, no row is marked.
        const isMarked = marked?.codes.includes(languageCode) ?? false;
        const ownName = getOwnName(languageCode);
        // The code "any" stands for no single language and so has no name of its own to show. A
        // language missing from the table gets an empty name, which is dropped when the note is
        // put together.
        const note = languageCode === "any" ? strings.Language_Picker_title : ownName;
        // First and last are counted among the rows found, so the rounded corners move with the
        // search, and a single hit is rounded on all four. The note leaves out a name that equals
        // the title: "Deutsch" and a reason give "Deutsch · reason", an equal name gives the
        // reason alone.
        return (
          <View
            style={[
              styles.item,
              { backgroundColor: palette.surface },
              index === 0 ? styles.first : undefined,
              index === found.length - 1 ? styles.last : undefined,
            ]}
          >
            <FlagRow
              testID={SetFormIds.SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME(fullName)}
              theme={theme}
              countryCode={countryCode}
              text={fullName}
              note={[note === fullName ? "" : note, isMarked ? marked?.note : ""].filter(Boolean).join(" · ")}
              aria-selected={isMarked}
              onPress={() => onSelect(item)}
            >
              {isMarked ? <Feather name="check-circle" size={22} color={palette.accentText} /> : null}
            </FlagRow>
          </View>
        );
      }}
    />
  );
}

/**
 * `flexGrow` lets the content fill the list when there are few rows or none. `overflow` cuts the
 * row's content to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 32 },
  item: { overflow: "hidden" },
  first: { borderTopLeftRadius: corners.card, borderTopRightRadius: corners.card },
  last: { borderBottomLeftRadius: corners.card, borderBottomRightRadius: corners.card },
  header: { gap: 16, paddingVertical: 16 },
});
