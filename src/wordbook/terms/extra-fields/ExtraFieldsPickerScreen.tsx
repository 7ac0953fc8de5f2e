/*
 * Shows a sheet of extra fields that can be added to a term or a definition, with a name, a
 * description and buttons for each. The fields are narrowed down by the language of the current
 * set. A touch only calls back to whoever opened the sheet, with the field and the text to insert
 * or to start choosing pictures; nothing is written to a term here.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ExtraFieldDetail } from "@/database/extra-fields/ExtraFieldDetail";
import {
  VocabularyExtraFieldDetails,
  type VocabularyExtraFieldKey,
} from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { PickerSheet } from "../views/PickerSheet";

/**
 * Pairs of key and detail, as they come from spreading either collection. One type covers both
 * kinds, so the view need not know which one a pair came from.
 */
type Offered = readonly (readonly [
  key: VocabularyExtraFieldKey | DefinitionExtraFieldKey,
  ExtraFieldDetail,
])[];

/** The fields that make sense for a word of this language, or for its definitions. */
function getOfferedFields(kind: ExtraFieldDetail["kind"], learningLanguageCode: string): Offered {
  // Spreading makes a new array that can be filtered while the shared details stay as they are.
  // Any kind but "term" gets the fields of definitions.
  const details: Offered = [...(kind === "term" ? VocabularyExtraFieldDetails : DefinitionExtraFieldDetails)];
  // A field has to pass all three tests. One that lists just "ja" is offered for "ja" and not for
  // "en", one marked "any" is offered for both, and one with `hide` or `hideEdit` set is offered
  // for neither.
  return details.filter(
    ([, { hide, hideEdit, targetLanguageCodes }]) =>
      !hide &&
      !hideEdit &&
      (targetLanguageCodes === "any" || targetLanguageCodes.includes(learningLanguageCode)),
  );
}

interface Params {
  kind: ExtraFieldDetail["kind"];
  /** Gets the text to insert, and where its caret goes. */
  onPick(detail: ExtraFieldDetail, text: string, cursor?: number): void;
  /** One add button for each field, for an editor that never shows how fields are written. */
  hidesTemplates?: boolean;
  /** Chooses pictures; without it their address is written by hand. */
  selectImages?(): void;
}

/**
 * Merges an entry into the shared interface under the name of this screen, which ties that name to
 * `Params` for the type checker.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EXTRA_FIELDS_PICKER_SCREEN]: Params;
  }
}

export const ExtraFieldsPickerScreenContainer = defineLightBox({
  name: ScreenName.EXTRA_FIELDS_PICKER_SCREEN,
  view: (screen) => {
    const { text, note, hairline } = usePalette();
    // `hidesTemplates` is tested first and wins: with it, even the `image` field gets the plain
    // add button, whose `onPick` carries no cursor. Otherwise `selectImages` replaces the
    // templates of `image` with a search button. In the remaining cases each shortcode has a chip,
    // so a field with three shortcodes shows three.
    const { kind, onPick, selectImages, hidesTemplates } = screen.passedProps;
    // There may be no current set; the fallbacks keep the destructuring from failing and give the
    // filter a string to work with.
    const { learningLanguageCode = "" } = screen.rootStore.setStore.currentSet ?? {};
    return (
      <PickerSheet
        {...screen}
        testID="EXTRA_FIELDS_PICKER_SCREEN"
        listTestID="EXTRA_FIELD_LIST"
        title={strings.ExtraField}
      >
        {getOfferedFields(kind, learningLanguageCode).map(([key, detail]) => {
          // The single button of a row takes its test id from the key of the field, while the
          // chips take theirs from the shortcode, because one field can have several of them.
          return (
            <View key={key} style={[styles.row, { borderTopColor: hairline }]}>
              <View style={styles.texts}>
                <DefaultText kind="name" style={{ color: text }}>
                  {detail.name}
                </DefaultText>
                <DefaultText kind="note" style={{ color: note }}>
                  {detail.description}
                </DefaultText>
              </View>
              <View style={styles.buttons}>
                {hidesTemplates ? (
                  <IconButton
                    testID={`ADD_EXTRA_FIELD_BTN_BY_TEXT_${key}`}
                    kind="tinted"
                    icon="plus"
                    label={`${strings.add}: ${detail.name}`}
                    onPress={() => onPick(detail, "")}
                  />
                ) : key === "image" && selectImages ? (
                  <Chip
                    testID={`ADD_EXTRA_FIELD_BTN_BY_TEXT_${key}`}
                    text={termStrings.searchPictures}
                    onPress={selectImages}
                  />
                ) : (
                  detail.shortcodes.map(({ value, cursor }) => (
                    <Chip
                      key={value}
                      testID={`ADD_EXTRA_FIELD_BTN_BY_TEXT_${value}`}
                      text={value}
                      onPress={() => onPick(detail, value, cursor)}
                    />
                  ))
                )}
              </View>
            </View>
          );
        })}
      </PickerSheet>
    );
  },
});

/**
 * The texts start from a width of 160 and grow into what is free. In a row 320 wide, that and the
 * gap of 8 leave 152: buttons 140 wide stay beside the texts, and buttons 200 wide wrap to the
 * next line, where `maxWidth` keeps them inside the row.
 */
const styles = StyleSheet.create({
  row: {
    // Many buttons take a line of their own.
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: 10,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
  buttons: { maxWidth: "100%", flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
