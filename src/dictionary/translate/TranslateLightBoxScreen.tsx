import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { SearchHead } from "./SearchHead";
import { TranslateLanguages } from "./TranslateLanguages";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";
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
export function TranslateLightBoxScreen(props: Props) {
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
