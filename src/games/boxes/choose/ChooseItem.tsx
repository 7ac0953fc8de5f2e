/*
 * Draws one row of a choice list: an optional sign, a name with an optional note below it, and a
 * play button. Only the button takes the press; the row itself is a plain view. It keeps no state
 * and closes nothing, so the caller's handler has to dismiss the box.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import type { IconPicture } from "@/core/theme/PictureSource";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { GameSign } from "../../framework/views/GameSign";

interface Props {
  icon?: IconPicture["icon"];
  /**
   * Also goes into the button's label, which tells apart rows whose buttons share the same text.
   */
  name: string;
  /** A line below the name. */
  note?: string;
  /** Draws the eye to that line. */
  isUrgent?: boolean;
  onClick(): void;
}

/** A game or a word book that can be played. */
export function ChooseItem({ icon, name, note, isUrgent = false, onClick }: Props) {
  const { text, note: noteColor, error, hairline } = usePalette();
  return (
    <View style={[styles.row, { borderBottomColor: hairline }]}>
      {icon ? <GameSign icon={icon} size={44} /> : null}
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {name}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" style={{ color: isUrgent ? error : noteColor }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
      <Button
        testID="PLAY_BTN"
        kind="outline"
        text={strings.Play}
        label={`${strings.Play}: ${name}`}
        onPress={onClick}
      />
    </View>
  );
}

/**
 * The texts take the width that sign and button leave, so a long name wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1 },
});
