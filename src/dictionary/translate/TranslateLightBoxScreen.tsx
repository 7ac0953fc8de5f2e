import { observer } from "mobx-react-lite";
import { useState } from "react";
import { languageTable } from "@/core/config/languageTable";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { LanguagePicker } from "@/wordbook/sets/LanguagePicker";
import { dictionaryStrings } from "../dictionaryStrings";
import { SheetLayer } from "../views/SheetLayer";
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

const languages = languageTable.map(({ code, name, countryCodes }) => ({
  languageCode: code,
  fullName: name,
  countryCode: countryCodes[0] ?? "",
}));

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
        <SheetLayer
          testID="TRANSLATE_LANGUAGES"
          theme={theme}
          title={formatString(
            side === "from" ? dictionaryStrings.sourceLanguage : dictionaryStrings.targetLanguage,
            "…",
          )}
          share="80%"
          close={() => setSide(null)}
        >
          <LanguagePicker
            theme={theme}
            screenLayout={{ width: Math.min(observableScreen.screenLayout.width, 560), height: 0 }}
            languages={languages}
            marked={{ codes: [side === "from" ? from : to] }}
            onSelect={({ languageCode }) => {
              setSide(null);
              // Choosing the other side's language means turning round.
              if (languageCode === (side === "from" ? to : from)) screenDelegate.swapLanguages();
              else if (side === "from") screenDelegate.setLanguages(languageCode, to);
              else screenDelegate.setLanguages(from, languageCode);
            }}
          />
        </SheetLayer>
      ) : null}
    </>
  );
});
