/*
 * Draws the look-up card of a longer text: a head row with its buttons, a body, and a footer. The
 * body follows the observable state: loading lines while the translator is awaited, then the
 * translation in a scrolling view, or the failure part when no text came. Presses go to the
 * delegate or to `closePopup`, and the card is drawn again when a field that it read has changed.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { dictionaryStrings } from "../dictionaryStrings";
import { SoundIcon } from "../views/SoundIcon";
import { BtnAiExplain } from "./BtnAiExplain";
import { CardFooter } from "./CardFooter";
import { LookupFailure } from "./LookupFailure";
import type { PopupPartProps } from "./PopupPartProps";

/** The card of a translated sentence or paragraph. */
export const PassageLookup = observer(function PassageLookup(props: PopupPartProps) {
  const { theme, colors, observableScreen, screenDelegate, closePopup } = props;
  // Reading the fields here, while the observer renders, is what makes the card follow them.
  // `copy` both turns the icon to a check and locks the button until it is false again.
  const { text, translates, translateText, loading, speakState, copy } = observableScreen;
  // `loading` is tested before the text, so the lines stand there until the translator is done.
  // The footer stays in place in each of the three cases.
  return (
    <>
      <View style={styles.head}>
        <DefaultText kind="label" numberOfLines={1} style={[styles.caption, { color: colors.pronunColor }]}>
          {strings.sourceText}
        </DefaultText>
        <SoundIcon
          theme={theme}
          color={colors.iconFooterColor}
          isActive={speakState === ActivityState.ACTIVE}
          onPress={() => screenDelegate.synthesizeAndSpeak()}
        />
        <IconButton
          testID="COPY_BTN"
          theme={theme}
          icon={copy ? "check" : "copy"}
          label={dictionaryStrings.copy}
          disabled={copy || loading}
          onPress={screenDelegate.copyText}
        />
        <View style={styles.space} />
        <BtnAiExplain onClick={() => screenDelegate.goAiExplain(true)} />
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
      ) : translates?.text ? (
        <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
          <DefaultText testID="LOOKUP_MEANING" kind="name" style={{ color: colors.definition }}>
            {translateText}
          </DefaultText>
        </ScrollView>
      ) : (
        <LookupFailure {...props} />
      )}
      <CardFooter
        {...props}
        isAdded={screenDelegate.checkAdded(text, translateText)}
        openMore={screenDelegate.navigateToTranslateScreen}
      />
    </>
  );
});

/**
 * `space` takes what is left of the row and so pushes the last two buttons to its far end, while a
 * long caption shrinks instead of pushing them out.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingLeft: 16,
    paddingRight: 4,
  },
  caption: { flexShrink: 1 },
  space: { flexGrow: 1 },
  loading: { flex: 1, paddingHorizontal: 16, paddingTop: 12 },
  texts: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 8 },
});
