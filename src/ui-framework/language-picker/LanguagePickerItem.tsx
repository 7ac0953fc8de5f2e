/*
 * Draws a language as a radio row, titled with the configuration's `fullName`, with the own name
 * that the caller supplies below it. The chosen row gets a check icon, the others nothing in its
 * place.
 */
import Feather from "@expo/vector-icons/Feather";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { strings } from "@/core/strings/strings";
import { usePalette } from "../styles/ThemeContext";
import { FlagRow } from "./FlagRow";

interface Props {
  language: RemoteConfig["languages"][number];
  ownName: string;
  isSelected: boolean;
  /** Says why it is marked. */
  selectedNote?: string;
  onSelect(): void;
}

/** A language to choose, with the name that its speakers give it. */
export function LanguagePickerItem({ language, ownName, isSelected, selectedNote, onSelect }: Props) {
  const { accentText } = usePalette();
  const { languageCode, countryCode, fullName } = language;
  // The own name is dropped where it equals the title, and the reason is added just for a selected
  // row. When both are missing the note is an empty string, and `FlagRow` draws no second line.
  const note = languageCode === "any" ? strings.Language_Picker_title : ownName;
  return (
    <FlagRow
      testID={`SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME_${fullName}`}
      countryCode={countryCode}
      text={fullName}
      note={[note === fullName ? "" : note, isSelected ? selectedNote : ""].filter(Boolean).join(" · ")}
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
    >
      {isSelected ? <Feather name="check-circle" size={22} color={accentText} /> : null}
    </FlagRow>
  );
}
