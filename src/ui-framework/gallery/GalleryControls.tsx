/*
 * Shows the shared buttons, fields, switches, dialog card, messages, state views and chips side by
 * side, drawn straight into the page. The fields, switches and speed chips are controlled: each
 * takes its value from local state and hands changes back to a setter, so they react as they would
 * in a real screen. The other handlers do nothing, and no state outlives the component.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { fade } from "@/core/theme/changeColor";
import { corners, elevation } from "@/core/theme/measures";
import { Button } from "../controls/Button";
import { Chip } from "../controls/Chip";
import { DefaultText } from "../controls/DefaultText";
import { RowCard } from "../controls/RowCard";
import { StateView } from "../controls/StateView";
import { SwitchRow } from "../controls/SwitchRow";
import { TextField } from "../controls/TextField";
import { Dialog } from "../dialogs/Dialog";
import { LightBoxCard } from "../dialogs/frame/LightBoxCard";
import { SnackBar } from "../messages/SnackBar";
import { Toast } from "../messages/Toast";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";

/**
 * Shared by the views that take a handler here but have nothing to do when pressed.
 */
const nothing = () => {};
/**
 * Each text is at once the chip's key, its label and the value kept in state, so the texts must
 * differ from one another.
 */
const speeds = ["0.5x", "0.75x", "1x", "1.25x"];

/**
 * The palette is read through a hook, so the sheet at the bottom takes its colours from the
 * current theme. The night section does not: its backdrop is a fixed shade set in the styles.
 */
export function GalleryControls() {
  const palette = usePalette();
  const [email, setEmail] = useState("anh@tovi");
  // Five characters, below the limit of eight checked further down, so the field opens with its
  // error showing. Typing three more makes the length 8 and the error becomes undefined.
  const [password, setPassword] = useState("12345");
  // One switch starts on and the other off, so that both looks can be seen without a press.
  const [isPaused, setIsPaused] = useState(true);
  const [hasPhonetics, setHasPhonetics] = useState(false);
  // Has to match an entry of the speeds exactly. With "0.75x" the second chip starts selected; a
  // text outside the list would leave them all unselected.
  const [speed, setSpeed] = useState("0.75x");
  // Equal flex gives the two cards the same width within their row. The const assertion keeps
  // "center" a literal type, as a style needs; a plain string would not be accepted.
  const card = { flex: 1, justifyContent: "center", borderRadius: corners.field } as const;
  // Passed to both switch rows, so that their labels keep the same size and line height.
  const label = { left_text: { fontSize: 15, lineHeight: 22 } };
  return (
    <>
      <View style={styles.section}>
        <View style={styles.row}>
          <Button size={ButtonSize.X_LARGE} text="Extra large" />
          <Button kind="tinted" size={ButtonSize.LARGE} text="Large" />
          <Button kind="text" size={ButtonSize.LARGE} text="Text" />
        </View>
        <View style={styles.row}>
          <Button kind="outline" text="Normal" />
          <Button text="Disabled" disabled />
          <Button size={ButtonSize.SMALL} text="Small" />
          <Button size={ButtonSize.X_SMALL} text="X small" />
        </View>
      </View>
      <View style={[styles.section, styles.pair]}>
        <TextField label="E-mail" value={email} onChangeText={setEmail} style={styles.half} />
        <TextField
          label="Password"
          secureTextEntry
          value={password}
          error={password.length < 8 ? "At least 8 characters" : undefined}
          onChangeText={setPassword}
          style={styles.half}
        />
      </View>
      <View style={[styles.section, styles.pair]}>
        <RowCard style={card}>
          <SwitchRow leftText="Auto pause" value={isPaused} styles={label} onChange={setIsPaused} />
        </RowCard>
        <RowCard style={card}>
          <SwitchRow leftText="Phonetics" value={hasPhonetics} styles={label} onChange={setHasPhonetics} />
        </RowCard>
      </View>
      <View style={styles.night}>
        <LightBoxCard onClose={nothing}>
          <Dialog
            title="Download the dictionary?"
            message="Look up words without a connection."
            buttonList={[{ text: "Remind me later", type: "text" }, { text: "Download" }]}
          />
        </LightBoxCard>
      </View>
      <View style={[styles.section, styles.pair]}>
        <View style={styles.fill}>
          <SnackBar text="Word archived" actionText="Undo" onDone={() => {}} />
        </View>
        <Toast text="Copied" />
      </View>
      <View style={styles.section}>
        <View style={styles.pair}>
          <View style={styles.half}>
            <StateView isCompact kind="empty" text="No words yet" actionText="Add one" onAction={nothing} />
          </View>
          <View style={styles.half}>
            <StateView isCompact kind="error" isLocal onAction={nothing} />
          </View>
        </View>
        <View style={styles.pair}>
          <View style={styles.half}>
            <StateView isCompact kind="offline" actionText="Downloads" onAction={nothing} />
          </View>
          <View style={styles.half}>
            <StateView isCompact kind="loading" />
          </View>
        </View>
      </View>
      <View style={[styles.sheet, { backgroundColor: palette.surface }]}>
        <View style={[styles.handle, { backgroundColor: palette.outline }]} />
        <View style={styles.speeds}>
          <DefaultText kind="listTitle" style={[styles.fill, { color: palette.text }]}>
            Speed
          </DefaultText>
          {speeds.map((text) => (
            <Chip key={text} text={text} isSelected={text === speed} onPress={() => setSpeed(text)} />
          ))}
        </View>
      </View>
    </>
  );
}

/**
 * In a half, the zero minimum width lets the view shrink below the width of its content, so a long
 * text cannot push its neighbour out of the row. The sheet rounds just its top corners, as it
 * would when resting on the lower edge of a window. The handle's radius of 2 is half its height of
 * 4, which makes its ends round.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginHorizontal: 16 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  pair: { flexDirection: "row", gap: 12 },
  half: { flex: 1, minWidth: 0 },
  fill: { flex: 1 },
  night: { padding: 16, paddingVertical: 25, backgroundColor: fade(paint.shade, 0.38) },
  sheet: {
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    padding: 16,
    paddingTop: 8,
    ...elevation.floating,
  },
  handle: { alignSelf: "center", width: 36, height: 4, borderRadius: 2, marginBottom: 10 },
  speeds: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
});
