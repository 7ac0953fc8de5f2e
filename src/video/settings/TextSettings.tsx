/*
 * Offers size and colour for the kind of line named by `part`, which picks the settings group to
 * read, the group to change and the sizes on offer. A colour is stored as its shade for light
 * ground, and an empty string stands for the usual one.
 */
import { observer } from "mobx-react-lite";
import type { DetailProps } from "../detail/VideoDetailScreenDelegate";
import { Choice } from "./Choice";
import { playerSettingStrings as texts } from "./playerSettingStrings";
import { subtitleColors } from "./subtitleColors";

/**
 * The keys must be names of settings groups, as they index the settings too. Sizes run from small
 * to large, since the labels are matched by position: for `phonetic`, 12 is small and 18 large.
 */
const PARTS = {
  mainSub: { testID: "TEXT", sizes: [14, 16, 20] },
  transSub: { testID: "TRANSLATION", sizes: [14, 16, 20] },
  phonetic: { testID: "PHONETIC", sizes: [12, 14, 18] },
} as const;

/** Size and colour of one of the lines. */
export const TextSettings = observer(function TextSettings(
  props: DetailProps & { part: keyof typeof PARTS },
) {
  const { observableScreen, screenDelegate, part } = props;
  const { fontSize, fontColor } = observableScreen.settings[part];
  const { testID, sizes } = PARTS[part];
  return (
    <>
      <Choice<number>
        testID={`${testID}_SIZE`}
        title={texts.size}
        options={[
          [sizes[0], texts.small],
          [sizes[1], texts.medium],
          [sizes[2], texts.large],
        ]}
        selected={fontSize}
        onSelect={(size) => screenDelegate.change(part, { fontSize: size })}
      />
      <Choice
        testID={`${testID}_COLOR`}
        title={texts.color}
        options={[
          ["", texts.usual],
          ...subtitleColors.map(({ name, onLight }) => [onLight, texts[name]] as const),
        ]}
        selected={fontColor}
        onSelect={(color) => screenDelegate.change(part, { fontColor: color })}
      />
    </>
  );
});
