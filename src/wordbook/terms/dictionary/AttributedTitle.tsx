import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { Attributions } from "./Attributions";
import type { Attribution } from "./getAttributions";

interface Props {
  /** "Found" or "Suggestions for". */
  prefix: string;
  term: string;
  /** Which form of the term this is. */
  label?: string;
  attributions?: readonly Attribution[];
  showLink: ShowLink;
}

/** The title of a list from the dictionary, which names its sources and their licences. */
export function AttributedTitle({ prefix, term, label, attributions = [], showLink }: Props) {
  const { secondaryText, text } = usePalette();
  return (
    <DefaultText role="heading" kind="translation" style={{ color: secondaryText, paddingVertical: 8 }}>
      {`${prefix} `}
      <DefaultText kind="translation" style={{ fontWeight: "700", color: text }}>
        {term}
      </DefaultText>
      {label ? ` (${label})` : null}
      {attributions.length > 0 ? " " : null}
      <Attributions kind="translation" attributions={attributions} showLink={showLink} />
    </DefaultText>
  );
}
