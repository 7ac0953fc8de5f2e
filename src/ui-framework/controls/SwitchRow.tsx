import { SectionRow, type SectionRowProps } from "./SectionRow";
import { Switch } from "./Switch";

interface Props
  extends Pick<SectionRowProps, "testID" | "icon" | "leftText" | "description" | "styles" | "disabled"> {
  value: boolean;
  onChange(value: boolean): void;
}

/** A setting that is on or off. The whole row switches it. */
export function SwitchRow({ value, onChange, ...row }: Props) {
  return (
    <SectionRow
      {...row}
      role="switch"
      aria-checked={value}
      customRight={<Switch value={value} />}
      onPress={() => onChange(!value)}
    />
  );
}
