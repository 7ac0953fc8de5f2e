import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { typography } from "@/core/theme/typography";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { SoundIcon } from "../views/SoundIcon";
import { BtnAiExplain } from "./BtnAiExplain";
import { CardFooter } from "./CardFooter";
import { CardLoading } from "./CardLoading";
import { CardTools } from "./CardTools";
import { LookupFailure } from "./LookupFailure";
import { MeaningPager } from "./MeaningPager";
import type { PopupPartProps } from "./PopupPartProps";

/** The margins and the three buttons beside the word. */
const BESIDE_WORD = 152;
/** The width of a bold letter, as a share of its size. */
const LETTER = 0.56;

/** The card of a tapped word. */
export const NewPopupLookup = observer(function NewPopupLookup(props: PopupPartProps) {
  const { colors, width, observableScreen, observableTranslateScreen, screenDelegate, closePopup } = props;
  const { text, headWord, isSearching, speakState, selectedDef } = observableScreen;
  const { searchInput } = observableTranslateScreen;
  const { phonetic } = screenDelegate;
  // What nobody knows may be a name, and stays as it was written.
  const word = headWord ?? (isSearching ? text : searchInput || text);
  const { fontScale } = useWindowDimensions();
  // A long word gets smaller letters, so that it is read in full.
  const fitting = Math.floor((width - BESIDE_WORD) / (word.length * LETTER * fontScale));
  const fontSize = Math.max(Math.min(fitting, typography.title.fontSize), typography.small.fontSize);
  return (
    <>
      <View style={styles.head}>
        <View style={styles.names}>
          <DefaultText
            kind="title"
            role="heading"
            numberOfLines={1}
            style={[styles.word, { fontSize, color: colors.titleColor }]}
          >
            {word}
          </DefaultText>
          {phonetic ? (
            <Phonetics
              text={phonetic}
              kind="translation"
              numberOfLines={1}
              style={[styles.pron, { color: colors.pronunColor }]}
            />
          ) : null}
        </View>
        <SoundIcon
          testID="SPEAK_BTN"
          color={colors.iconFooterColor}
          isActive={speakState === ActivityState.ACTIVE}
          onPress={() => screenDelegate.synthesizeAndSpeak()}
        />
        <View style={styles.space} />
        <BtnAiExplain onlyIcon onClick={() => screenDelegate.goAiExplain()} />
        <IconButton testID="CLOSE_LOOKUP_BTN" icon="x" label={strings.Close} onPress={closePopup} />
      </View>
      {selectedDef ? (
        <MeaningPager {...props} />
      ) : isSearching ? (
        <CardLoading />
      ) : (
        <LookupFailure {...props} />
      )}
      <CardTools {...props} />
      <CardFooter {...props} openMore={screenDelegate.showDictionaryFull} />
    </>
  );
});

const styles = StyleSheet.create({
  head: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    paddingTop: 8,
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
  word: { flexShrink: 1, lineHeight: 28 },
  pron: { flexShrink: 1, lineHeight: 18 },
  space: { flexGrow: 1 },
});
