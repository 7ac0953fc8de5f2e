/*
 * Draws the look-up layer from observable state: a card at a computed place, and up to two sheets
 * above it. The delegate's actions change the models, and the observer renders again from what it
 * read of them. The request in `args` decides whether anything shows, whether a backdrop lies
 * under the card and which content fills it, while two flags open the sheets. Closing a sheet only
 * resets its flag, so the card stays.
 */
import { observer } from "mobx-react-lite";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import type { Layout } from "@/ui-framework/styles/Layout";
import { useTheme } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { Dictionary } from "../sheet/Dictionary";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { EditSub } from "./EditSub";
import { initThemeStyle } from "./initThemeStyle";
import { LookupCard } from "./LookupCard";
import { NewPopupLookup } from "./NewPopupLookup";
import type { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import type { PopupLookupDelegate } from "./PopupLookupDelegate";
import { placeCard } from "./placeCard";
import { TranslatePart } from "./TranslatePart";

interface Props {
  screenLayout: Layout;
  /** Of the card's own colours, where a reader lets the learner choose them. */
  selectedThemeId?: string;
  observableScreen: ObservablePopupLookupScreen;
  observableTranslateScreen: ObservableTranslateScreen;
  /**
   * Has to be the delegate built over these same two models, because the sheets close by its
   * resetting flags in `observableScreen`.
   */
  screenDelegate: PopupLookupDelegate;
  /**
   * Nothing here clears `args` itself: the card stays until this callback leads to that, as
   * `clearData` does, or the reader stops drawing it.
   */
  closePopup(): void;
}

/**
 * The look-up over a text: the card, and the sheets that open from it. Readers draw it over their own content; it
 * shows nothing until `screenDelegate.showPopup` was called.
 */
export const PopupLookup = observer(function PopupLookup(props: Props) {
  const { screenLayout, selectedThemeId, observableScreen, observableTranslateScreen } = props;
  const theme = useTheme();
  const { screenDelegate, closePopup } = props;
  const { args, text, headWord, showDictionaryFull, showEditSubFull } = observableScreen;
  const { fontScale } = useWindowDimensions();
  // Stays below the hooks, which must run in the same order on each render, with or without a
  // request.
  if (!args) return null;
  const place = placeCard(args, screenLayout, fontScale);
  const colors = initThemeStyle(theme, selectedThemeId);
  const parts = {
    colors,
    width: place.width,
    observableScreen,
    observableTranslateScreen,
    screenDelegate,
    closePopup,
  };
  // With `lookUp` set, the delegate takes the meaning from the selected definition, otherwise from
  // the translated text, so the content follows the same flag.
  const Content = args.lookUp ? NewPopupLookup : TranslatePart;
  // Later siblings lie on top: backdrop, card, sheets. The layer takes no touches itself, so with
  // `noOverlay` a tap beside the card reaches the reader's text.
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      {args.noOverlay ? null : (
        <>
          <Pressable
            testID="LOOKUP_BACKDROP"
            aria-hidden
            focusable={false}
            tabIndex={-1}
            style={styles.backdrop}
            onPress={closePopup}
          />
          {/* Some tap a word twice. */}
          <TouchRest />
        </>
      )}
      <LookupCard label={args.text} place={place} colors={colors} close={closePopup}>
        <Content {...parts} />
      </LookupCard>
      {showDictionaryFull ? (
        <SheetLayer
          testID="DICTIONARY_SHEET"
          title={headWord ?? text}
          share="90%"
          close={screenDelegate.hideDictionaryFull}
        >
          <Dictionary
            text={headWord ?? text}
            translateScreen={observableTranslateScreen}
            dictionaryState={observableScreen.dictionaryState}
            familyState={observableScreen.familyState}
            actions={screenDelegate}
            onRetry={screenDelegate.retry}
          />
        </SheetLayer>
      ) : null}
      {showEditSubFull ? (
        <SheetLayer
          testID="OWN_MEANING_SHEET"
          title={args.lookUp ? (headWord ?? text) : dictionaryStrings.ownMeaning}
          close={screenDelegate.hideEditSubFull}
        >
          <EditSub {...parts} />
        </SheetLayer>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  backdrop: { ...StyleSheet.absoluteFill, cursor: "auto" },
});
