import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import type { Attribution } from "./getAttributions";

interface Props {
  kind: "translation" | "small";
  attributions: readonly Attribution[];
  showLink: ShowLink;
}

/** Sources and their licences, as part of a line of text. */
export function Attributions({ kind, attributions, showLink }: Props) {
  const { secondaryText, accentText } = usePalette();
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
  return attributions.map(({ sourceName, sourceLink, license, licenseLink }, index) => (
    <DefaultText key={sourceName} kind={kind} style={{ color: secondaryText }}>
      {index === 0 ? `${termStrings.from} ` : ", "}
      {renderLink(sourceName, sourceLink, sourceName, kind)}
      {license ? (
        <DefaultText kind="small" style={{ color: secondaryText }}>
          {`, ${termStrings.under} `}
          {renderLink(license, licenseLink, "License", "small")}
        </DefaultText>
      ) : null}
    </DefaultText>
  ));
}
