import { languageTable } from "@/core/config/languageTable";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { LanguagePicker } from "@/wordbook/sets/LanguagePicker";
import { dictionaryStrings } from "../dictionaryStrings";
import { SheetLayer } from "../views/SheetLayer";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  theme: Theme;
  /** Of the screen. */
  width: number;
  /** The language that is chosen. */
  side: "from" | "to";
  screenDelegate: TranslateLightBoxDelegate;
  close(): void;
}

const languages = languageTable.map(({ code, name, countryCodes }) => ({
  languageCode: code,
  fullName: name,
  countryCode: countryCodes[0] ?? "",
}));

/** Lets the learner choose a language to translate from or to. */
export function LanguageSheet({ theme, width, side, screenDelegate, close }: Props) {
  const [from, to] = screenDelegate.languages;
  return (
    <SheetLayer
      testID="TRANSLATE_LANGUAGES"
      theme={theme}
      title={formatString(
        side === "from" ? dictionaryStrings.sourceLanguage : dictionaryStrings.targetLanguage,
        "…",
      )}
      share="80%"
      close={close}
    >
      <LanguagePicker
        theme={theme}
        screenLayout={{ width: Math.min(width, 560), height: 0 }}
        languages={languages}
        marked={{ codes: [side === "from" ? from : to] }}
        onSelect={({ languageCode }) => {
          close();
          // Choosing the other side's language means turning round.
          if (languageCode === (side === "from" ? to : from)) screenDelegate.swapLanguages();
          else if (side === "from") screenDelegate.setLanguages(languageCode, to);
          else screenDelegate.setLanguages(from, languageCode);
        }}
      />
    </SheetLayer>
  );
}
