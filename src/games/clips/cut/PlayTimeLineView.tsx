/*
 * Draws the whole video as a strip with the clip, the play head and a marker at each end, and the
 * clip's times below it. Times are turned into points by the measured width, and a drag is turned
 * back into time and then into the nearest line. While a marker is dragged only a local draft
 * changes; letting go clears the draft and hands the line to the delegate, which moves the stored
 * clip.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { CutClipScreenDelegate, ObservableCutClipScreen } from "./CutClipScreenDelegate";
import { type Bound, dragBound, findLine, type LineRange } from "./cutRange";
import { DragHandle } from "./DragHandle";

interface Props {
  screen: ObservableCutClipScreen;
  delegate: CutClipScreenDelegate;
}

/** The markers stand outside the clip, so that both can be taken however short it is. */
const MARKER = 44;

/**
 * Each end is rounded before the two are subtracted, so the length agrees with the times shown:
 * with an origin of 0, 1400 to 3600 reads as 1 and 4 with a length of 3, not 2.
 */
const toSeconds = (time: number) => Math.round(time / 1000);

/** Where the clip lies in its video, with its times. */
export const PlayTimeLineView = observer(function PlayTimeLineView({ screen, delegate }: Props) {
  const { lines } = screen;
  // 1 until the strip is laid out, and not less afterwards: findAt divides by a scale made from
  // it.
  const [width, setWidth] = useState(1);
  const [draft, setDraft] = useState<LineRange>();
  const first = lines[0]?.cueStart ?? 0;
  // A strip of 300 points over 600000 ms gives 0.0005 points per ms, so a drag of 30 points means
  // 60000 ms. The floor of 1 covers a video without lines.
  const pointsPerTime = width / Math.max((lines.at(-1)?.cueEnd ?? 0) - first, 1);
  const toX = (time: number) => Math.min(Math.max((time - first) * pointsPerTime, 0), width);
  // Without a draft the default of getTime applies, which is the stored range.
  const [start, end] = [screen.getTime("start", draft), screen.getTime("end", draft)];
  const getText = (bound: Bound) =>
    formatTimeFromDuration(toSeconds(screen.getTime(bound, draft) - screen.origin));

  const marker = (bound: Bound) => {
    // Counts from the stored bound and not from the draft, because distance is the whole way since
    // the marker was taken; from the draft, earlier moves would be added again.
    const findAt = (distance: number) =>
      findLine(lines, bound, screen.getTime(bound) + distance / pointsPerTime);
    return (
      <DragHandle
        testID={`CLIP_${bound.toUpperCase()}_MARKER`}
        bound={bound}
        axis="pageX"
        valueText={getText(bound)}
        style={[
          styles.marker,
          bound === "start"
            ? { left: toX(start) - MARKER, alignItems: "flex-end" }
            : { left: toX(end), alignItems: "flex-start" },
        ]}
        onDrag={(distance) =>
          setDraft(
            distance === undefined ? undefined : dragBound(lines, screen.range, bound, findAt(distance)),
          )
        }
        onDrop={(distance) => delegate.dragBound(bound, findAt(distance))}
        onStep={(by) => delegate.dragBound(bound, screen.range[bound] + by)}
      >
        <View style={styles.grip} />
      </DragHandle>
    );
  };
  const timeButton = (bound: Bound) => (
    <Button
      testID={`CLIP_${bound.toUpperCase()}_BTN`}
      kind="text"
      icon="clock"
      text={getText(bound)}
      onPress={() => delegate.pickTime(bound)}
    />
  );
  return (
    <View>
      <View
        style={styles.strip}
        onLayout={({ nativeEvent }) => setWidth(Math.max(nativeEvent.layout.width, 1))}
      >
        <View style={styles.track} />
        <View style={[styles.clip, { left: toX(start), width: toX(end) - toX(start) }]} />
        <PlayHead screen={screen} toX={toX} />
        {marker("start")}
        {marker("end")}
      </View>
      <View style={styles.times}>
        {timeButton("start")}
        <DefaultText testID="CLIP_LENGTH" kind="heading" style={styles.length}>
          {formatTimeFromDuration(toSeconds(end) - toSeconds(start))}
        </DefaultText>
        {timeButton("end")}
      </View>
    </View>
  );
});

/**
 * An observer of its own, so the running player time redraws the head alone and not the strip with
 * its markers.
 */
const PlayHead = observer(function PlayHead(props: Pick<Props, "screen"> & { toX(time: number): number }) {
  return <View style={[styles.head, { left: props.toX(props.screen.player.time) }]} />;
});

const styles = StyleSheet.create({
  strip: { height: MARKER, marginHorizontal: 24, justifyContent: "center" },
  track: { height: 24, borderRadius: corners.thumbnail, backgroundColor: stage.control },
  clip: { position: "absolute", height: 24, opacity: 0.35, backgroundColor: stage.accent },
  head: { position: "absolute", width: 2, height: 24, backgroundColor: stage.text },
  marker: { position: "absolute" },
  grip: { width: 10, height: 36, borderRadius: corners.thumbnail, backgroundColor: stage.accent },
  times: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  length: { color: stage.accent },
});
