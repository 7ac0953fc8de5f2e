/*
 * Shows a sheet with the languages of the language table and turns a pick into a change of the
 * delegate's language pair. The pair is read from the delegate on rendering, and the side decides
 * the title, the marked language and which half of the pair is replaced.
 */
import { useWindowDimensions } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import { formatString } from "@/core/strings/formatString";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { LanguagePicker } from "@/ui-framework/language-picker/LanguagePicker";
import { dictionaryStrings } from "../dictionaryStrings";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  /** The language that is chosen. */
  side: "from" | "to";
  screenDelegate: TranslateLightBoxDelegate;
  close(): void;
}

/**
 * Built once when the module loads, since the table does not depend on props. A language without
 * country codes gets an empty country code.
 */
const languages = languageTable.map(({ code, name, countryCodes }) => ({
  languageCode: code,
  fullName: name,
  countryCode: countryCodes[0] ?? "",
}));

/** Lets the learner choose a language to translate from or to. */
export function LanguageSheet({ side, screenDelegate, close }: Props) {
  const { width } = useWindowDimensions();
  const [from, to] = screenDelegate.languages;
  return (
    <SheetLayer
      testID="TRANSLATE_LANGUAGES"
      title={formatString(
        side === "from" ? dictionaryStrings.sourceLanguage : dictionaryStrings.targetLanguage,
        "…",
      )}
      share="80%"
      close={close}
    >
      <LanguagePicker
        screenLayout={{ width: Math.min(width, 560), height: 0 }}
        languages={languages}
        marked={{ codes: [side === "from" ? from : to] }}
        onSelect={({ languageCode }) => {
          // With "en" to "de" and the side "from", picking "de" swaps, where setting it would give
          // "de" on both sides; picking "fr" sets "fr" and "de".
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
