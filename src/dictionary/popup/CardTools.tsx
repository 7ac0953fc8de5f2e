/*
 * Draws the row of tools below a meaning: the page dots, at most one button with text, the
 * language switch and the pencil. The button with text either fetches a missing translation again
 * or translates the definition, and the first goes before the second. What is shown follows the
 * observed state of the screen, and presses go to `screenDelegate`, which changes that state.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { dictionaryStrings } from "../dictionaryStrings";
import { offlineStrings } from "../offline/offlineStrings";
import { PageDots } from "./PageDots";
import type { PopupPartProps } from "./PopupPartProps";

/** Turns the card between the two languages, where the word is explained in both. */
const LanguageSwitch = observer(function LanguageSwitch(props: PopupPartProps) {
  const { colors, observableScreen, screenDelegate } = props;
  const { selectedDef, definitions, translateDefinitions } = observableScreen;
  // With one of the lists empty there is no other side to turn to, so no switch is drawn.
  if (definitions.length === 0 || translateDefinitions.length === 0) return null;
  // While no meaning is selected the switch counts as off and shows the first language.
  const isTranslated = Boolean(selectedDef?.isNative);
  // The text names the language shown now, not the one that a press leads to.
  const [from, to] = screenDelegate.languages;
  return (
    <Touchable
      testID="LANGUAGE_SWITCH"
      role="switch"
      aria-checked={isTranslated}
      aria-label={dictionaryStrings.nativeMeanings}
      style={[styles.switch, { backgroundColor: colors.footerBGColor }]}
      onPress={isTranslated ? screenDelegate.showEngMean : screenDelegate.showTranslateWord}
    >
      <DefaultText kind="small" style={{ color: colors.iconFooterColor, textTransform: "uppercase" }}>
        {isTranslated ? to : from}
      </DefaultText>
    </Touchable>
  );
});

/** What stands beside the dots, with the margins. */
const TOOLS_WIDTH = 108;
/**
 * Taken from the room of the dots as well when the button with text is there: a card of 360 leaves
 * them 360 - 108 - 92 = 160, else 252.
 */
const TRANSLATE_WIDTH = 92;

/** Below the meaning: the ways to other meanings, and to one of the learner's own. */
export const CardTools = observer(function CardTools(props: PopupPartProps) {
  const { colors, width, observableScreen, screenDelegate } = props;
  const { args, shownDefinitions, indexSelectedDef } = observableScreen;
  const { text, state } = screenDelegate.definitionTranslation;
  // Names of the translate button while `state` is set. Without a state `text` decides: once there
  // is a translation the button offers the source text, before that the translation.
  const labels = {
    loading: dictionaryStrings.translating,
    offline: strings.tryAgain,
    failed: strings.tryAgain,
  };
  // Without `lookUp` the dots, the language switch and the translate button are left out. The
  // pencil stays, and so may the retry button.
  const isWord = Boolean(args?.lookUp);
  // This is broader than the conditions of the buttons below, which also ask for a word or for a
  // definition. It is used only where the dots are drawn, and there both hold, so the room fits
  // what is shown.
  const isTranslateShown = screenDelegate.isTranslationMissing || screenDelegate.canTranslateDefinition;
  return (
    <View style={styles.tools}>
      {isWord && shownDefinitions.length > 1 ? (
        <PageDots
          colors={colors}
          count={shownDefinitions.length}
          index={indexSelectedDef}
          room={width - TOOLS_WIDTH - (isTranslateShown ? TRANSLATE_WIDTH : 0)}
          select={screenDelegate.selectDef}
        />
      ) : null}
      <View style={styles.space} />
      {screenDelegate.isTranslationMissing && shownDefinitions.length > 0 ? (
        <Touchable
          testID="RETRY_TRANSLATION_BTN"
          style={[styles.tool, styles.translate]}
          onPress={screenDelegate.getDictionary ?? screenDelegate.retry}
        >
          <DefaultText kind="small" numberOfLines={1} style={{ color: colors.iconFooterColor }}>
            {screenDelegate.getDictionary ? offlineStrings.getDictionary : strings.tryAgain}
          </DefaultText>
        </Touchable>
      ) : isWord && screenDelegate.canTranslateDefinition ? (
        <Touchable
          testID="TRANSLATE_DEFINITION_BTN"
          aria-busy={state === "loading"}
          style={[styles.tool, styles.translate]}
          onPress={screenDelegate.translateDefinition}
        >
          <DefaultText kind="small" numberOfLines={1} style={{ color: colors.iconFooterColor }}>
            {state ? labels[state] : text ? strings.sourceText : strings.Translate}
          </DefaultText>
        </Touchable>
      ) : null}
      {isWord ? <LanguageSwitch {...props} /> : null}
      <Touchable
        testID="EDIT_MEANING_BTN"
        aria-label={dictionaryStrings.ownMeaning}
        style={styles.tool}
        onPress={screenDelegate.showEditSubFull}
      >
        <Feather name="edit-3" size={18} color={colors.iconFooterColor} />
      </Touchable>
    </View>
  );
});

/**
 * `space` takes up what is left and pushes the tools after it to the end. Of these only
 * `translate` may shrink, so a long name is cut to its one line before the round tools give way.
 */
const styles = StyleSheet.create({
  switch: { minWidth: 44, height: 24, borderRadius: 12, alignItems: "center", justifyContent: "center" },
  // The controls reach beyond the row, over the ground of their neighbours.
  tools: {
    zIndex: 1,
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 8,
    paddingRight: 4,
  },
  space: { flexGrow: 1 },
  tool: { minWidth: 44, height: 32, borderRadius: 16, alignItems: "center", justifyContent: "center" },
  translate: { flexShrink: 1, paddingHorizontal: 8 },
});
