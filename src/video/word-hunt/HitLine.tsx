/*
 * Shows a transcript line with the found place set off as a nested text, so that the line still
 * wraps as one paragraph.
 */
import { findWordPosition } from "@/core/text/findWordPosition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  transcript: string;
  text: string;
}

/** A line with the sought text marked; another form of a word is left as it is. */
export function HitLine({ transcript, text }: Props) {
  const palette = usePalette();
  const start = findWordPosition(transcript, text);
  const color = palette.text;
  if (start < 0) return <DefaultText style={{ color }}>{transcript}</DefaultText>;
  // The sought text's own length gives the end: "cream" found at 4 ends at 9, and the slices 0 to
  // 4, 4 to 9 and from 9 on make up the whole line again.
  const end = start + text.length;
  return (
    <DefaultText style={{ color }}>
      {transcript.slice(0, start)}
      <DefaultText kind="name" style={marked}>
        {transcript.slice(start, end)}
      </DefaultText>
      {transcript.slice(end)}
    </DefaultText>
  );
}

const marked = { backgroundColor: paint.marker, color: paint.ink };
