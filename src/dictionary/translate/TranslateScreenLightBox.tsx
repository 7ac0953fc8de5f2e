import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { SearchHead } from "./SearchHead";
import { TranslateLanguages } from "./TranslateLanguages";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";
import { TranslateLightBoxFactory } from "./TranslateLightBoxFactory";
import { TranslateResult } from "./TranslateResult";
import { TranslateSearch } from "./TranslateSearch";

interface Props {
  observableScreen: ObservableTranslateLightBox;
  screenDelegate: TranslateLightBoxDelegate;
}

/**
 * The translator as a sheet. Screens with a translation of their own may draw it over their content. It is dark over
 * light screens too, as readers are mostly used at night.
 */
function TranslateLightBoxScreen(props: Props) {
  const { screenDelegate } = props;
  return (
    <ThemeProvider theme={Theme.DARK}>
      <TranslateLanguages screenDelegate={screenDelegate}>
        {(languageBar) => (
          <SheetLayer
            testID="TRANSLATE_SHEET"
            title={strings.Translate}
            share="90%"
            close={screenDelegate.close}
          >
            <SearchHead languageBar={languageBar}>
              <TranslateSearch {...props} />
            </SearchHead>
            <TranslateResult lightBox {...props} />
          </SheetLayer>
        )}
      </TranslateLanguages>
    </ThemeProvider>
  );
}

interface Params {
  from?: string;
  to?: string;
  text?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TRANSLATE_SCREEN]: Params;
  }
}

/** Translates a text over the current screen. */
export const TranslateScreenLightBoxContainer = defineLightBox({
  name: ScreenName.TRANSLATE_SCREEN,
  factory: TranslateLightBoxFactory<Params>,
  model: ({ passedProps: { from, to } }) => new ObservableTranslateLightBox(from, to),
  delegate: ({ screenFactory, observableScreen, navigatorDelegate }) =>
    screenFactory.createScreenDelegate(observableScreen, () => navigatorDelegate.dismissScreen()),
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopSound(),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen} disableForceUseSafeAreaView>
      <TranslateLightBoxScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
