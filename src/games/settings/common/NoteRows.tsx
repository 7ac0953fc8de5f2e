/*
 * Draws a switch for the note after an answer and, while that is on, a row for the time after
 * which the note closes. Both values come from the global data storage instead of the settings of
 * the screen around them. A change is published as an action, and the rows show it once the store
 * holds the new value.
 */
import { observer } from "mobx-react-lite";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { formatString } from "@/core/strings/formatString";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { GameSettingsScreenDelegate } from "../form/GameSettingsScreenDelegate";
import type { OpenSettings } from "../form/OpenSettings";
import { gameSettingStrings } from "../gameSettingStrings";

/**
 * In seconds, in the order of the menu; 0 is the value for a note that does not close after a
 * time.
 */
const times = [0, 3, 5, 10];

/**
 * Names both the menu items and the current value in the row, so the two agree: 0 gives the text
 * for never, 5 is put into the text for seconds.
 */
const getName = (time: number): string =>
  time === 0 ? gameSettingStrings.closeNever : formatString(gameSettingStrings.seconds, time);

interface Props extends Pick<OpenSettings<object>, "eventBus" | "rootStore"> {
  delegate: Pick<GameSettingsScreenDelegate<object>, "showMenu">;
}

/** What games show after an answer. The device keeps it for all sets, as soon as it is changed. */
export const NoteRows = observer(function NoteRows(props: Props) {
  const { delegate, eventBus, rootStore } = props;
  // The defaults apply while a value is undefined: the switch is then off, and once it is on, the
  // row starts with 0, shown as never.
  const { isShowAfter = false, timeShowAfter = 0 } = rootStore.globalVarStore.dataStorage;
  // Each call carries one field alone, so changing the time does not send the switch along.
  const save = (change: { isShowAfter: boolean } | { timeShowAfter: number }) =>
    eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, change));
  return (
    <>
      <SwitchRow
        testID="SHOW_AFTER_BTN"
        leftText={gameSettingStrings.showNote}
        description={gameSettingStrings.showNoteDesc}
        value={isShowAfter}
        onChange={(value) => save({ isShowAfter: value })}
      />
      {isShowAfter ? (
        <SectionRow
          testID="TIME_SHOW_AFTER_BTN"
          leftText={gameSettingStrings.closeNote}
          rightText={getName(timeShowAfter)}
          showArrow
          onPress={() =>
            delegate.showMenu(
              times.map((time) => [time, getName(time)]),
              timeShowAfter,
              (time) => `SELECT_TIME_SHOW_AFTER_BTN_${time}`,
              (time) => save({ timeShowAfter: time }),
            )
          }
        />
      ) : null}
    </>
  );
});
