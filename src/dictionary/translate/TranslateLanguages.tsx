/*
 * Joins the language bar with the sheet in which a language is chosen. The outer component
 * remembers which side is being chosen and hands the bar to its children function, which places it
 * on the screen. Pressing a side opens the sheet, and a pick there closes it and goes to the
 * delegate as a swap or a new pair. The pair itself lives in the delegate, not in this component's
 * state.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { languageTable } from "@/core/config/languageTable";
import { formatString } from "@/core/strings/formatString";
import { nameLanguage, nameLanguageWithin } from "@/core/strings/nameLanguage";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getFlag } from "@/ui-framework/controls/getFlag";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { LanguagePicker } from "@/ui-framework/language-picker/LanguagePicker";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

/**
 * The codes are shown as given, and the callbacks carry no language: a press says only which side
 * was meant.
 */
interface TranslateLanguageBarProps {
  from: string;
  to: string;
  onFrom(): void;
  onTo(): void;
  onSwap(): void;
}

function TranslateLanguageBar({ from, to, onFrom, onTo, onSwap }: TranslateLanguageBarProps) {
  const { text, note } = usePalette();
  // The spoken label and the visible text name the language through two different functions, since
  // one stands within a sentence-like label and the other alone.
  const side = (languageCode: string, label: string, onPress: () => void) => {
    // The table is needed only for the flag here. A code that it lacks, or a language without
    // country codes, leads to a flag look-up with an empty text.
    const language = languageTable.find(({ code }) => code === languageCode);
    return (
      <Touchable
        aria-label={formatString(label, nameLanguageWithin(languageCode))}
        style={styles.side}
        onPress={onPress}
      >
        <Picture source={getFlag(language?.countryCodes[0] ?? "")} width={24} />
        <DefaultText kind="label" numberOfLines={2} style={[styles.name, { color: text }]}>
          {nameLanguage(languageCode)}
        </DefaultText>
        <Feather name="chevron-down" size={16} color={note} />
      </Touchable>
    );
  };
  return (
    <View style={styles.bar}>
      {side(from, dictionaryStrings.sourceLanguage, onFrom)}
      <IconButton
        testID="SWAP_LANGUAGES_BTN"
        icon="repeat"
        label={dictionaryStrings.swapLanguages}
        onPress={onSwap}
      />
      {side(to, dictionaryStrings.targetLanguage, onTo)}
    </View>
  );
}

interface LanguageSheetProps {
  /** The language that is chosen. */
  side: "from" | "to";
  screenDelegate: TranslateLightBoxDelegate;
  close(): void;
}

/**
 * Reshapes the table into the fields that the picker takes, once for the module, so that each
 * rendering passes the same array.
 */
const languages = languageTable.map(({ code, name, countryCodes }) => ({
  languageCode: code,
  fullName: name,
  countryCode: countryCodes[0] ?? "",
}));

/** Lets the learner choose a language to translate from or to. */
function LanguageSheet({ side, screenDelegate, close }: LanguageSheetProps) {
  // Caps the picker's width at 560: a window of 390 gives 390, one of 1024 gives 560.
  const { width } = useWindowDimensions();
  // Both halves are needed whichever side is chosen: one is marked in the list, the other is kept
  // or, when it is picked, leads to a swap.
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
          // Closing comes first and happens for every pick, also for the language that is marked
          // already; that one sets the same pair again. From "en" to "de" with the side "to",
          // picking "en" swaps, and picking "fr" sets "en" and "fr".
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

interface Props {
  /**
   * Its swapLanguages is passed on as a bare function, so it has to work without being called on
   * the delegate.
   */
  screenDelegate: TranslateLightBoxDelegate;
  /** Draws the screen with the bar in its place. The list of languages opens over all of it. */
  children(bar: ReactNode): ReactNode;
}

/** The two languages of a translation, and the choice of others. */
export const TranslateLanguages = observer(function TranslateLanguages(props: Props) {
  const { screenDelegate, children } = props;
  // Null means that the sheet is closed. One value for both sides makes it impossible to have two
  // sheets open, and closing unmounts the sheet.
  const [side, setSide] = useState<"from" | "to" | null>(null);
  const [from, to] = screenDelegate.languages;
  // The sheet comes after the children as their sibling, so it is not confined to the place where
  // they put the bar.
  return (
    <>
      {children(
        <TranslateLanguageBar
          from={from}
          to={to}
          onFrom={() => setSide("from")}
          onTo={() => setSide("to")}
          onSwap={screenDelegate.swapLanguages}
        />,
      )}
      {side ? (
        <LanguageSheet side={side} screenDelegate={screenDelegate} close={() => setSide(null)} />
      ) : null}
    </>
  );
});

/**
 * Both sides share the free width equally, so the swap button stays in the middle however long the
 * names are. A name can shrink and wrap beside its flag and arrow.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", paddingHorizontal: 8 },
  side: {
    flex: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  name: { flexShrink: 1, marginLeft: 2, textAlign: "center" },
});
