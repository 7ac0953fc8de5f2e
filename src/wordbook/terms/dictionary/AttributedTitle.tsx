import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { termStrings } from "../termStrings";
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
  const { secondaryText, text, accentText } = getPalette(theme);
  const renderLink = (
    name: string,
    link: string | undefined,
    title: string,
    kind: "translation" | "small",
  ) => (
    <DefaultText
      kind={kind}
      role={link ? "link" : undefined}
      style={{ color: link ? accentText : secondaryText }}
      onPress={link ? () => showLink(link, title) : undefined}
    >
      {name}
    </DefaultText>
  );
  return (
    <DefaultText role="heading" kind="translation" style={{ color: secondaryText, paddingVertical: 8 }}>
      {`${prefix} `}
      <DefaultText kind="translation" style={{ fontWeight: "700", color: text }}>
        {term}
      </DefaultText>
      {label ? ` (${label})` : null}
      {attributions.map(({ sourceName, sourceLink, license, licenseLink }, index) => (
        <DefaultText key={sourceName} kind="translation" style={{ color: secondaryText }}>
          {index === 0 ? ` ${termStrings.from} ` : ", "}
          {renderLink(sourceName, sourceLink, sourceName, "translation")}
          {license ? (
            <DefaultText kind="small" style={{ color: secondaryText }}>
              {`, ${termStrings.under} `}
              {renderLink(license, licenseLink, "License", "small")}
            </DefaultText>
          ) : null}
        </DefaultText>
      ))}
    </DefaultText>
  );
}
