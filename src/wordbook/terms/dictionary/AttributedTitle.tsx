import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { Attributions } from "./Attributions";
import type { ShowLink } from "./createShowLink";
import type { Attribution } from "./getAttributions";

interface Props {
  theme: Theme;
  /** "Found" or "Suggestions for". */
  prefix: string;
  term: string;
  /** Which form of the term this is. */
  label?: string;
  attributions?: readonly Attribution[];
  showLink: ShowLink;
}

/** The title of a list from the dictionary, which names its sources and their licences. */
export function AttributedTitle({ theme, prefix, term, label, attributions = [], showLink }: Props) {
  const { secondaryText, text } = getPalette(theme);
  return (
    <DefaultText role="heading" kind="translation" style={{ color: secondaryText, paddingVertical: 8 }}>
      {`${prefix} `}
      <DefaultText kind="translation" style={{ fontWeight: "700", color: text }}>
        {term}
      </DefaultText>
      {label ? ` (${label})` : null}
      {attributions.length > 0 ? " " : null}
      <Attributions theme={theme} kind="translation" attributions={attributions} showLink={showLink} />
    </DefaultText>
  );
}
