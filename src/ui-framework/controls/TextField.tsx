import Feather from "@expo/vector-icons/Feather";
import { type ComponentRef, type ReactNode, type Ref, useId, useState } from "react";
import { StyleSheet, type TextInput, type TextInputProps, View } from "react-native";
import { corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";
import { DefaultTextInput } from "./DefaultTextInput";
import { IconButton } from "./IconButton";

const LOWEST = 46;
const LINE = 20;

interface Props extends TextInputProps {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  label: string;
  /** Left out where an icon says it, as in a search. Screen readers still hear it. */
  hidesLabel?: boolean;
  /** What to do to put it right. */
  error?: string;
  icon?: IconPicture["icon"];
  /** A control at the end of the field. */
  right?: ReactNode;
}

/** A field of a form: its label above, the reason of an error below. Passwords can be shown. */
export function TextField({ label, hidesLabel, error, icon, right, style, ...input }: Props) {
  const palette = usePalette();
  const id = useId();
  const [isFocused, setIsFocused] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const isSecret = input.secureTextEntry === true;
  const isMarked = (isFocused && !input.readOnly) || Boolean(error);
  // iPhones don't make the room for the lines by themselves.
  const height = input.multiline ? LOWEST + ((input.numberOfLines ?? 1) - 1) * LINE : LOWEST;
  const borderColor = error ? palette.error : paint.accent;
  return (
    <View style={[styles.field, style]}>
      {hidesLabel ? null : (
        <DefaultText nativeID={id} style={[styles.label, { color: palette.secondaryText }]}>
          {label}
        </DefaultText>
      )}
      <View
        style={[
          styles.box,
          {
            backgroundColor: input.readOnly ? palette.quiet : palette.surface,
            borderColor: isMarked ? borderColor : palette.outline,
          },
          isMarked ? styles.marked : undefined,
        ]}
      >
        {icon ? <Feather name={icon} size={18} color={palette.note} style={styles.icon} /> : null}
        <DefaultTextInput
          placeholderTextColor={palette.note}
          selectionColor={paint.accent}
          textAlignVertical={height > LOWEST ? "top" : undefined}
          {...input}
          aria-label={label}
          secureTextEntry={isSecret && !isShown}
          style={[
            styles.input,
            input.multiline ? styles.lines : undefined,
            { minHeight: height, color: palette.text },
          ]}
          onFocus={(event) => {
            setIsFocused(true);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            input.onBlur?.(event);
          }}
        />
        {isSecret ? (
          <View style={styles.end}>
            <IconButton
              icon={isShown ? "eye-off" : "eye"}
              label={isShown ? controlStrings.hidePassword : controlStrings.showPassword}
              onPress={() => setIsShown(!isShown)}
            />
          </View>
        ) : (
          right
        )}
      </View>
      {error ? (
        <DefaultText kind="small" role="alert" style={{ color: palette.error }}>
          {error}
        </DefaultText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  label: { fontSize: 13, lineHeight: 18, fontWeight: "600" },
  end: { marginVertical: -4 },
  box: {
    minHeight: LOWEST,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: corners.field,
    padding: 1,
  },
  marked: { borderWidth: 2, padding: 0 },
  icon: { marginLeft: 12 },
  // It covers the border, to be as high as a finger needs.
  input: {
    flex: 1,
    minWidth: 0,
    marginVertical: -2,
    paddingHorizontal: 12,
    paddingVertical: 9,
  },
  // Browsers begin them at the top: a single one must stand in the middle all the same.
  lines: { paddingVertical: (LOWEST - LINE) / 2 },
});
