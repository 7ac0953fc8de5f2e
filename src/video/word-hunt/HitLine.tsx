import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { findWordPosition } from "@/core/text/findWordPosition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  transcript: string;
  text: string;
}

/** A line with the sought text marked; another form of a word is left as it is. */
export function HitLine({ theme, transcript, text }: Props) {
  const start = findWordPosition(transcript, text);
  const color = getPalette(theme).text;
  if (start < 0) return <DefaultText style={{ color }}>{transcript}</DefaultText>;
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

const { warningSmooth, light } = config.styles;
const marked = { backgroundColor: warningSmooth, color: light.highEmphasis };
