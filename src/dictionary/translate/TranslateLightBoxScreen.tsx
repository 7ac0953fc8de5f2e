import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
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

/** It looks the same over light and dark screens, as readers are mostly used at night. */
const theme = Theme.DARK;

/** The translator as a sheet. Screens with a translation of their own may draw it over their content. */
export function TranslateLightBoxScreen(props: Props) {
  const { screenDelegate } = props;
  return (
    <TranslateLanguages theme={theme} screenDelegate={screenDelegate}>
      {(languageBar) => (
        <SheetLayer
          testID="TRANSLATE_SHEET"
          theme={theme}
          title={strings.Translate}
          share="90%"
          close={screenDelegate.close}
        >
          <SearchHead languageBar={languageBar}>
            <TranslateSearch theme={theme} {...props} />
          </SearchHead>
          <TranslateResult theme={theme} lightBox {...props} />
        </SheetLayer>
      )}
    </TranslateLanguages>
  );
}
