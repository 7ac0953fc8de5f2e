/*
 * Draws a score as a ring around a percentage, both counting up together after a short pause.
 * `hasBegun` moves the target from 0 to `percent`, and `useFill` supplies the value that ring and
 * number share. The ring's colour comes from the band of the final score, so it doesn't change on
 * the way up.
 */
import { useEffect, useState } from "react";
import { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { useFill } from "@/ui-framework/controls/useFill";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { speakStrings } from "../speakStrings";
import { getScoreBand } from "../speech/getScoreBand";

interface Props {
  /** From 0 to 100. */
  percent: number;
  size: number;
}

/** Milliseconds before the score counts up, and for each of its points. */
const PAUSE = 250;
/**
 * Sets the length of the count: a score of 50 takes 1000 ms, after the pause.
 */
const PER_POINT = 20;

/** The score of what was said: the number counts up as the ring fills. */
export function ScoreCircle({ percent, size }: Props) {
  const theme = useTheme();
  const { text, tint } = usePalette();
  // With reduced motion this begins as true, so there is no wait at 0.
  const [hasBegun, setHasBegun] = useState(reducesMotion);
  useEffect(() => {
    const timer = setTimeout(setHasBegun, PAUSE, true);
    // Keeps a circle that is removed during the pause from setting its state later.
    return () => clearTimeout(timer);
  }, []);
  const { value } = useFill(hasBegun ? percent : 0, PER_POINT * percent);
  return (
    <CircularProgress
      size={size}
      strokeWidth={size / 14}
      strokeCap={percent > 0 ? "round" : "butt"}
      fillValue={value}
      bgColor={getScoreBand(percent)?.color ?? paint.marker}
      bgProcess={theme === Theme.DARK ? tint : undefined}
      label={speakStrings.scoreOf}
    >
      <DefaultText testID="SPEAK_SCORE" kind={size < 90 ? "listTitle" : "title"} style={{ color: text }}>
        {formatPercent(value)}
      </DefaultText>
    </CircularProgress>
  );
}
