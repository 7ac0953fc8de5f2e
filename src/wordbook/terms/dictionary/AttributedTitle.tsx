import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { Attributions } from "./Attributions";
import type { Attribution } from "./getAttributions";

interface Props {
  /** With a place for the term, and behind it one for the sources: "{0} in {1}". */
  text: string;
  term: string;
  /** Which form of the term this is. */
  label?: string;
  attributions?: readonly Attribution[];
  showLink: ShowLink;
}

/** The title of a list from the dictionary, which names its sources and their licences. */
export function AttributedTitle({ text, term, label, attributions = [], showLink }: Props) {
  const { secondaryText, text: color } = usePalette();
  const [before, between = ""] = text.split(/\{\d\}/);
  return (
    <DefaultText role="heading" kind="translation" style={{ color: secondaryText, paddingVertical: 8 }}>
      {before}
      <DefaultText kind="translation" style={{ fontWeight: "700", color }}>
        {`“${term}”`}
      </DefaultText>
      {label ? ` (${label})` : null}
      <Attributions kind="translation" start={between} attributions={attributions} showLink={showLink} />
    </DefaultText>
  );
}
