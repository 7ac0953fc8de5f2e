/*
 * Defines the translator as a light box, with its search field, and registers it under its screen
 * name. The model starts from the passed languages, and the delegate runs a first search on mount
 * if a text was passed. From then on typing writes to the model, submitting goes to the delegate,
 * and the result view draws what the model holds. The language bar is made by a wrapper around the
 * sheet and placed in the search head.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { TextField } from "@/ui-framework/controls/TextField";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { dictionaryStrings } from "../dictionaryStrings";
import { SearchHead } from "./SearchHead";
import { TranslateLanguages } from "./TranslateLanguages";
import { ObservableTranslateLightBox, TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";
import { TranslateResult } from "./TranslateResult";

interface Props {
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
}

/** A view of its own, so that typing draws nothing else again. */
const TranslateSearch = observer(function TranslateSearch(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { searchInput } = observableScreen;
  // The arrows around `submit` matter: passed directly, it would take the event for its optional
  // text and fail on trimming it. The field asks for focus only while it is empty, and the button
  // is there only when there is something to submit.
  return (
    <TextField
      testID="TRANSLATE_INPUT"
      label={dictionaryStrings.typeToTranslate}
      placeholder={dictionaryStrings.typeToTranslate}
      hidesLabel
      autoFocus={!searchInput}
      value={searchInput}
      returnKeyType="search"
      onChangeText={screenDelegate.setSearchInput}
      onSubmitEditing={() => screenDelegate.submit()}
      right={
        searchInput ? (
          <IconButton
            testID="TRANSLATE_BTN"
            icon="arrow-right"
            label={strings.Translate}
            onPress={() => screenDelegate.submit()}
          />
        ) : undefined
      }
      style={styles.field}
    />
  );
});

/**
 * Each may be left out. Without `text` the translator opens with no search started.
 */
interface Params {
  from?: string;
  to?: string;
  text?: string;
}

/**
 * Merges the parameters of this screen into the shared interface, keyed by the screen name, so
 * that they are typed wherever that interface is used.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TRANSLATE_SCREEN]: Params;
  }
}

/** Translates a text over the current screen. */
export const TranslateScreenLightBoxContainer = defineLightBox({
  name: ScreenName.TRANSLATE_SCREEN,
  // Only the starting pair: the delegate reads the languages from the model at each look-up, so a
  // later choice takes over.
  model: ({ passedProps: { from, to } }) => new ObservableTranslateLightBox(from, to),
  // No host is given, so saved words are counted under "translate" and nobody is told of a reset.
  // The arrow puts off the dismissal until the sheet is closed or another screen is opened from
  // it.
  delegate: (screen) =>
    new TranslateLightBoxDelegate(screen, screen.observableScreen, () =>
      screen.navigatorDelegate.dismissScreen(),
    ),
  // A missing text becomes the empty default of `prepare`, which skips the search.
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopSound(),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen} disableForceUseSafeAreaView>
      <TranslateLanguages screenDelegate={screenDelegate}>
        {(languageBar) => (
          <SheetLayer
            testID="TRANSLATE_SHEET"
            title={strings.Translate}
            share="90%"
            close={screenDelegate.close}
          >
            <SearchHead languageBar={languageBar}>
              <TranslateSearch observableScreen={observableScreen} screenDelegate={screenDelegate} />
            </SearchHead>
            <TranslateResult lightBox observableScreen={observableScreen} screenDelegate={screenDelegate} />
          </SheetLayer>
        )}
      </TranslateLanguages>
    </Screen>
  ),
});

/**
 * Can stand below its use because the field reads it only when it renders, after the module has
 * run.
 */
const styles = StyleSheet.create({ field: { marginHorizontal: 16, marginVertical: 8 } });
