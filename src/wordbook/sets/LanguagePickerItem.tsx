/*
 * Draws one language as a radio button, with its flag, its name and a note below. It keeps no
 * state: the parent says whether it is selected and learns of a touch through `onSelect`.
 */
import Feather from "@expo/vector-icons/Feather";
import type { Theme } from "@/core/enums/Theme";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { strings } from "@/core/strings/strings";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { FlagRow } from "./FlagRow";
import { SetFormIds } from "./SetFormIds";

interface Props {
  theme: Theme;
  language: RemoteConfig["languages"][number];
  ownName: string;
  isSelected: boolean;
  /** Says why it is marked. */
  selectedNote?: string;
  onSelect(): void;
}

/** A language to choose, with the name that its speakers give it. */
export function LanguagePickerItem({ theme, language, ownName, isSelected, selectedNote, onSelect }: Props) {
  const { languageCode, countryCode, fullName } = language;
  // The code "any" gets a general text in place of an own name.
  const note = languageCode === "any" ? strings.Language_Picker_title : ownName;
  // Empty parts and a name equal to the title drop out of the note, so no separator is left
  // dangling: an own name without a reason stands alone.
  return (
    <FlagRow
      testID={SetFormIds.SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME(fullName)}
      theme={theme}
      countryCode={countryCode}
      text={fullName}
      note={[note === fullName ? "" : note, isSelected ? selectedNote : ""].filter(Boolean).join(" · ")}
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
    >
      {isSelected ? <Feather name="check-circle" size={22} color={getPalette(theme).accentText} /> : null}
    </FlagRow>
  );
}
