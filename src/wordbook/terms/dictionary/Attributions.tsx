/*
 * Renders sources as nested pieces of text that carry on a sentence begun by the caller. Each
 * piece brings its own separator, then the name of the source and, if there is one, its licence.
 * Names with a known address open through showLink.
 */
import { getSigns } from "@/core/strings/getSigns";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import type { Attribution } from "./getAttributions";

interface Props {
  kind: "translation" | "small";
  /** Leads to the first source. */
  start: string;
  attributions: readonly Attribution[];
  showLink: ShowLink;
}

/** Sources and their licences, as part of a line of text. */
export function Attributions({ kind, start, attributions, showLink }: Props) {
  const { secondaryText, accentText } = usePalette();
  // Without an address the name is plain text, with neither the link role nor a press handler.
  const renderLink = (name: string, link: string | undefined, title: string, size: Props["kind"]) => (
    <DefaultText
      kind={size}
      role={link ? "link" : undefined}
      style={{ color: link ? accentText : secondaryText }}
      onPress={link ? () => showLink(link, title) : undefined}
    >
      {name}
    </DefaultText>
  );
  // Three sources A, B and C come out as start A, comma B, "and" C. Index 0 is tested first, so a
  // single source gets the start and not the "and", although it is also the last.
  const separate = (index: number) => {
    if (index === 0) return start;
    return index === attributions.length - 1 ? termStrings.and : getSigns().comma;
  };
  // An empty list renders nothing, not even the start. The name is the key, so it may occur only
  // once in the list.
  return attributions.map(({ sourceName, sourceLink, license, licenseLink }, index) => (
    <DefaultText key={sourceName} kind={kind} style={{ color: secondaryText }}>
      {separate(index)}
      {renderLink(sourceName, sourceLink, sourceName, kind)}
      {license ? (
        <DefaultText kind="small" style={{ color: secondaryText }}>
          {termStrings.under}
          {renderLink(license, licenseLink, "License", "small")}
        </DefaultText>
      ) : null}
    </DefaultText>
  ));
}
