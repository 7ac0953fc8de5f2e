/*
 * Draws one set as a row with its flag, name and a short note. Outside selection mode a tap opens
 * the action menu, and in it a tap toggles the choice; a long touch toggles it in both. The row
 * keeps no state of its own: the choice lives on the set, and the mode comes from the parent.
 */
import { observer } from "mobx-react-lite";
import { formatDate } from "@/core/strings/formatDate";
import { formatString } from "@/core/strings/formatString";
import { nameSet, nameSetWithin } from "@/core/strings/nameLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { FlagRow } from "@/ui-framework/language-picker/FlagRow";
import { setStrings } from "../setStrings";

interface Props {
  set: ObservableSet;
  isCurrent: boolean;
  /**
   * Turns the row from a button into a checkbox and puts a choice mark in place of the options
   * button.
   */
  isSelectionModeOn: boolean;
  showSetActionMenu(set: ObservableSet): void;
  selectItem(set: ObservableSet): void;
}

/** A language of the learner. A long touch chooses it together with others. */
export const SetItem = observer(function SetItem(props: Props) {
  const { set, isCurrent, isSelectionModeOn, showSetActionMenu, selectItem } = props;
  const { setName, learningCountryCode, createdAt } = set;
  // Without a creation date this stays falsy, and the filter on the note drops it. A current set
  // with a date gets both parts joined by " · ", one without a date only the inUse text, and a set
  // with neither an empty note.
  const since = createdAt && formatString(setStrings.since, formatDate(createdAt));
  // Read inside the observer, so toggling one set draws its own row anew without needing a change
  // of props.
  const isSelected = set.isSelected.get();
  return (
    <FlagRow
      testID={`SET_BTN_BY_NAME_${setName}`}
      countryCode={learningCountryCode}
      text={nameSet(set)}
      note={[isCurrent && setStrings.inUse, since].filter(Boolean).join(" · ")}
      role={isSelectionModeOn ? "checkbox" : "button"}
      aria-checked={isSelectionModeOn ? isSelected : undefined}
      onPress={() => (isSelectionModeOn ? selectItem(set) : showSetActionMenu(set))}
      onLongPress={() => selectItem(set)}
      button={
        isSelectionModeOn ? null : (
          <IconButton
            testID={`SET_OPTIONS_BTN_BY_NAME_${setName}`}
            icon="more-vertical"
            label={formatString(setStrings.options, nameSetWithin(set))}
            onPress={() => showSetActionMenu(set)}
          />
        )
      }
    >
      {isSelectionModeOn ? <ChoiceMark role="checkbox" isSelected={isSelected} /> : null}
    </FlagRow>
  );
});
