/*
 * Draws the card of a translated passage from top to bottom: a row of buttons, the translation,
 * the tools and the footer. The middle shows one of three things: loading, the text, or the
 * failure view. It keeps no state of its own; presses go to the screen delegate, whose changes to
 * the observable model draw the card again.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { dictionaryStrings } from "../dictionaryStrings";
import { SoundIcon } from "../views/SoundIcon";
import { BtnAiExplain } from "./BtnAiExplain";
import { CardFooter } from "./CardFooter";
import { CardLoading } from "./CardLoading";
import { CardTools } from "./CardTools";
import { LookupFailure } from "./LookupFailure";
import type { PopupPartProps } from "./PopupPartProps";
import { LINE_HEIGHT } from "./placeCard";

/** On a narrower screen the buttons leave no room for the caption. */
const CAPTION_FROM = 380;

/** The card of a translated sentence or paragraph. */
export const TranslatePart = observer(function TranslatePart(props: PopupPartProps) {
  // `props` is also kept whole, because the failure view, tools and footer take all of it.
  const { colors, observableScreen, screenDelegate, closePopup } = props;
  // Read inside the observer, so a change to any of these redraws the card. `loading` is tested
  // before `translateText`, which hides an earlier translation during a new search; an empty text
  // after loading counts as a failure. While `copy` is set, the copy button shows a check and
  // can't be pressed.
  const { translateText, loading, speakState, copy } = observableScreen;
  // This is the window's width, not the card's `width` in the props, and it follows rotation. A
  // window 375 wide drops the caption, one 390 wide shows it.
  const { width } = useWindowDimensions();
  return (
    <>
      <View style={styles.head}>
        {width < CAPTION_FROM ? null : (
          <DefaultText kind="label" numberOfLines={2} style={[styles.caption, { color: colors.pronunColor }]}>
            {strings.sourceText}
          </DefaultText>
        )}
        <SoundIcon
          color={colors.iconFooterColor}
          isActive={speakState === ActivityState.ACTIVE}
          onPress={() => screenDelegate.synthesizeAndSpeak()}
        />
        <IconButton
          testID="COPY_BTN"
          icon={copy ? "check" : "copy"}
          label={dictionaryStrings.copy}
          disabled={copy || !translateText}
          onPress={screenDelegate.copyText}
        />
        <View style={styles.space} />
        <BtnAiExplain color={colors.titleColor} onClick={() => screenDelegate.goAiExplain(true)} />
        <IconButton testID="CLOSE_LOOKUP_BTN" icon="x" label={strings.Close} onPress={closePopup} />
      </View>
      {loading ? (
        <CardLoading />
      ) : translateText ? (
        <ScrollView tabIndex={0} style={styles.texts} contentContainerStyle={styles.content}>
          <DefaultText
            testID="LOOKUP_MEANING"
            kind="name"
            style={{ color: colors.definition, lineHeight: LINE_HEIGHT }}
          >
            {translateText}
          </DefaultText>
        </ScrollView>
      ) : (
        <LookupFailure {...props} />
      )}
      <CardTools {...props} />
      <CardFooter {...props} openMore={screenDelegate.navigateToTranslateScreen} />
    </>
  );
});

/**
 * `space` takes the spare width and so pushes the last two buttons to the right edge. `texts`
 * takes the height that is left, so a long translation scrolls inside the card instead of pushing
 * the footer out.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 4,
  },
  caption: { flexShrink: 1, marginLeft: 12 },
  space: { flexGrow: 1 },
  texts: { flex: 1 },
  content: { paddingHorizontal: 16 },
});
