/*
 * Shows the switches and choices for subtitles, translation and pronunciation in a video's
 * settings. Values are read from the observable screen, and each control writes back through the
 * delegate's `change`, which takes the name of a group and the fields to replace. As an observer,
 * the component renders again when a value it has read changes, so it needs no state of its own.
 */
import { observer } from "mobx-react-lite";
import { SubtitlePos } from "@/core/enums/SubtitlePos";
import { SubtitleViewMode } from "@/core/enums/SubtitleViewMode";
import { TransFirst } from "@/core/enums/TransFirst";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { isHosted } from "../player/PlayableSource";
import { Choice } from "./Choice";
import { playerSettingStrings as texts } from "./playerSettingStrings";

/** The one kind of phonetic signs that there is. */
const IPA = "ipa";

/** Which lines are shown, and where. */
export const DisplaySettings = observer(function DisplaySettings(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { settings, source, canShowPhonetic, showsPhonetic } = observableScreen;
  const { other } = settings;
  // Taken off the delegate and called without it, so `change` must not depend on being called as a
  // method.
  const { change } = screenDelegate;
  // A plain function that returns an element, not a component. A component defined in here would
  // be a new type on every render, and React would mount its switches anew each time.
  const toggle = (testID: string, leftText: string, value: boolean, onChange: (isOn: boolean) => void) => (
    <SwitchRow {...{ testID, leftText, value, onChange }} />
  );
  // Some controls depend on others: the view mode appears only while subtitles are visible, and
  // the place only with subtitles in full screen and a source that isn't hosted. Hiding a choice
  // doesn't reset its value, so it comes back as it was. The pronunciation switch stores a text,
  // not a boolean: "ipa" for on and an empty one for off.
  return (
    <>
      {toggle("SHOW_SUBTITLES", texts.showSubtitles, other.visible, (visible) =>
        change("other", { visible }),
      )}
      {other.visible ? (
        <Choice
          testID="VIEW_MODE"
          title={texts.viewMode}
          options={[
            [SubtitleViewMode.normal, texts.lineSaid],
            [SubtitleViewMode.scroll, texts.transcript],
          ]}
          selected={other.subViewMode}
          onSelect={(subViewMode) => change("other", { subViewMode })}
        />
      ) : null}
      {toggle("SHOW_IN_FULL_SCREEN", texts.showInFullScreen, other.subFullView, (subFullView) =>
        change("other", { subFullView }),
      )}
      {other.subFullView && !isHosted(source) ? (
        <Choice
          testID="PLACE"
          title={texts.place}
          options={[
            [SubtitlePos.bothBottom, texts.bottom],
            [SubtitlePos.bothCenter, texts.middle],
            [SubtitlePos.bothTop, texts.top],
            [SubtitlePos.topBottom, texts.topAndBottom],
            [SubtitlePos.bothAround, texts.around],
          ]}
          selected={other.subPos}
          onSelect={(subPos) => change("other", { subPos })}
        />
      ) : null}
      {toggle("TRANSLATION_FIRST", texts.translationFirst, other.transFirst === TransFirst.On, (isFirst) =>
        change("other", { transFirst: isFirst ? TransFirst.On : TransFirst.Off }),
      )}
      {canShowPhonetic
        ? toggle("SHOW_PHONETIC", texts.showPronunciation, showsPhonetic, (isOn) =>
            change("phonetic", { phonetic: isOn ? IPA : "" }),
          )
        : null}
    </>
  );
});
