/*
 * Draws the card of a single word: its name and pronunciation with the buttons, then the meanings,
 * then the footer. The word and its definitions come from the card's model, the phonetic signs
 * from the translate model, so the two can arrive at different times. The delegate handles speech,
 * the AI explanation and the opening of the full dictionary.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { SoundIcon } from "../views/SoundIcon";
import { BtnAiExplain } from "./BtnAiExplain";
import { CardFooter } from "./CardFooter";
import { LanguageSwitch } from "./LanguageSwitch";
import { LookupFailure } from "./LookupFailure";
import { MeaningPager } from "./MeaningPager";
import type { PopupPartProps } from "./PopupPartProps";

/** The card of a tapped word. */
export const WordLookup = observer(function WordLookup(props: PopupPartProps) {
  const { theme, colors, observableScreen, observableTranslateScreen, screenDelegate, closePopup } = props;
  // `headWord` stands in for the tapped text once it is known: for "went" the title may turn into
  // "go". The fallback works for null and undefined, not for an empty string. The same choice is
  // passed to `checkAdded`, so the footer's mark belongs to the word in the title; change both
  // together.
  const { text, headWord, loading, speakState, selectedDef } = observableScreen;
  // Without phonetic signs the whole element is left out, so no empty brackets appear.
  const { txtPhonetic } = observableTranslateScreen;
  // `loading` comes first, so a definition left from an earlier search isn't shown during a new
  // one. Without a selected definition the failure view appears, and `checkAdded` isn't called, as
  // it needs a definition to compare.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.names}>
          <DefaultText
            kind="title"
            role="heading"
            numberOfLines={1}
            style={[styles.word, { color: colors.titleColor }]}
          >
            {headWord ?? text}
          </DefaultText>
          {txtPhonetic ? (
            <DefaultText
              kind="translation"
              numberOfLines={1}
              style={[styles.pron, { color: colors.pronunColor }]}
            >
              {`[${txtPhonetic}]`}
            </DefaultText>
          ) : null}
        </View>
        <SoundIcon
          testID="SPEAK_BTN"
          theme={theme}
          color={colors.iconFooterColor}
          isActive={speakState === ActivityState.ACTIVE}
          onPress={() => screenDelegate.synthesizeAndSpeak()}
        />
        <View style={styles.space} />
        <LanguageSwitch {...props} />
        <BtnAiExplain onlyIcon onClick={() => screenDelegate.goAiExplain()} />
        <IconButton
          testID="CLOSE_LOOKUP_BTN"
          theme={theme}
          icon="x"
          label={strings.Close}
          onPress={closePopup}
        />
      </View>
      {loading ? (
        <View role="progressbar" aria-busy style={styles.loading}>
          <LoadingLines size={64} />
        </View>
      ) : selectedDef ? (
        <MeaningPager {...props} />
      ) : (
        <LookupFailure {...props} />
      )}
      <CardFooter
        {...props}
        isAdded={
          selectedDef !== undefined && screenDelegate.checkAdded(headWord ?? text, selectedDef.definition)
        }
        openMore={screenDelegate.showDictionaryFull}
      />
    </>
  );
});

/**
 * The loading view takes the free height with `flex: 1`, which keeps the footer at the bottom
 * while nothing has arrived.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingTop: 4,
    paddingLeft: 16,
    paddingRight: 4,
  },
  // On a narrow phone the phonetic signs go below the word, which is read in full.
  names: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 8,
  },
  word: { flexShrink: 1 },
  pron: { flexShrink: 1, lineHeight: 18 },
  space: { flexGrow: 1 },
  loading: { flex: 1, paddingHorizontal: 16, paddingTop: 12 },
});
