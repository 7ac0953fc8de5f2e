/*
 * Draws a score as a ring with the rounded percentage inside, coloured by its score band or in the
 * warning colour if no band fits. The time grows with the score, so the ring fills at an even
 * pace: 50 takes 2000 * 50 / 100 = 1000 ms, and 0 takes none.
 */
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { speakStrings } from "../speakStrings";
import { getScoreBand } from "../speech/getScoreBand";

interface Props {
  theme: Theme;
  /** From 0 to 100. */
  percent: number;
  /**
   * The stroke follows from it, at a fourteenth: 96 gives a line of about 6.9.
   */
  size: number;
}

/** How long a full score takes to count up. */
const FULL = 2000;

/** The score of what was said, counting up. */
export const ScoreCircle = ({ theme, percent, size }: Props) => (
  <CircularProgress
    theme={theme}
    size={size}
    strokeWidth={size / 14}
    strokeCap={percent > 0 ? "round" : "butt"}
    fillValue={percent}
    bgColor={getScoreBand(percent)?.color ?? config.styles.warningSmooth}
    bgProcess={theme === Theme.DARK ? config.styles.dark.threeBg : undefined}
    isAnimation
    duration={(FULL * percent) / 100}
    label={speakStrings.scoreOf}
  >
    <DefaultText testID="SPEAK_SCORE" kind="title" style={{ color: getPalette(theme).text }}>
      {`${Math.round(percent)}%`}
    </DefaultText>
  </CircularProgress>
);
