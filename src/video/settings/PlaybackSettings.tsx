/*
 * Shows the switch and the choices for pausing, delayed text, pace and jumps. Values come from the
 * `other` group of the settings, except whether the video pauses after a line, which the player
 * holds and its own delegate method sets. A choice sends just its one field to `change`, and the
 * observed state then redraws the rows.
 */
import { observer } from "mobx-react-lite";
import { formatString } from "@/core/strings/formatString";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { RATES } from "../player/LinePlayer";
import { Choice } from "./Choice";
import { playerSettingStrings as texts } from "./playerSettingStrings";

/**
 * In seconds. The number itself is stored, and 0 is added below as "never" or "at once", depending
 * on the row.
 */
const WAITS = [2, 4];
const STEPS = [3, 5, 10, 15, 30];

/** Pace, pauses and jumps. */
export const PlaybackSettings = observer(function PlaybackSettings(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { settings, player } = observableScreen;
  const { other } = settings;
  // Taken off its delegate and called alone, so it must work without `this`.
  const { change } = screenDelegate;
  // Shared by two rows: how long a pause lasts before the video goes on, and how long the text
  // stays hidden.
  const waits = WAITS.map((seconds) => [seconds, formatString(texts.afterSeconds, seconds)] as const);
  return (
    <>
      <SwitchRow
        testID="PAUSE_AFTER_LINE"
        leftText={texts.pauseAfterLine}
        description={texts.pauseAfterLineNote}
        value={player.pausesAfterLine}
        onChange={screenDelegate.setPausesAfterLine}
      />
      {player.pausesAfterLine ? (
        <Choice
          testID="GO_ON"
          title={texts.goOnByItself}
          options={[[0, texts.never], ...waits]}
          selected={other.autoJumpNextSub}
          onSelect={(autoJumpNextSub) => change("other", { autoJumpNextSub })}
        />
      ) : null}
      <Choice
        testID="SHOW_TEXT"
        title={texts.showText}
        options={[[0, texts.atOnce], ...waits]}
        selected={other.delayShowSub}
        onSelect={(delayShowSub) => change("other", { delayShowSub })}
      />
      <Choice
        testID="PACE"
        title={texts.pace}
        options={RATES.map((rate) => [rate, `${rate}x`] as const)}
        selected={other.speed}
        onSelect={(speed) => change("other", { speed })}
      />
      <Choice
        testID="STEP"
        title={texts.step}
        options={STEPS.map((seconds) => [seconds, formatString(texts.seconds, seconds)] as const)}
        selected={other.forwardRewind}
        onSelect={(forwardRewind) => change("other", { forwardRewind })}
      />
    </>
  );
});
