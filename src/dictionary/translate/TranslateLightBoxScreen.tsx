import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { SheetLayer } from "../views/SheetLayer";
import { LanguageSheet } from "./LanguageSheet";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { TranslateLanguageBar } from "./TranslateLanguageBar";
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
export const TranslateLightBoxScreen = observer(function TranslateLightBoxScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const [side, setSide] = useState<"from" | "to" | null>(null);
  const [from, to] = screenDelegate.languages;
  return (
    <>
      <SheetLayer
        testID="TRANSLATE_SHEET"
        theme={theme}
        title={strings.Translate}
        share="90%"
        close={screenDelegate.close}
      >
        <TranslateLanguageBar
          theme={theme}
          from={from}
          to={to}
          onFrom={() => setSide("from")}
          onTo={() => setSide("to")}
          onSwap={screenDelegate.swapLanguages}
        />
        <TranslateSearch theme={theme} observableScreen={observableScreen} screenDelegate={screenDelegate} />
        <TranslateResult theme={theme} observableScreen={observableScreen} screenDelegate={screenDelegate} />
      </SheetLayer>
      {side ? (
        <LanguageSheet
          theme={theme}
          width={observableScreen.screenLayout.width}
          side={side}
          screenDelegate={screenDelegate}
          close={() => setSide(null)}
        />
      ) : null}
    </>
  );
});
