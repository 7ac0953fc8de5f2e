import type { ReactNode } from "react";
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { corners, elevation } from "@/core/theme/measures";
import { ButtonCorner } from "../../controls/Button";
import { DefaultText } from "../../controls/DefaultText";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { usePalette, useTheme } from "../../styles/ThemeContext";
import { CloseButton } from "./CloseButton";

interface Props {
  testID?: string;
  role?: "dialog" | "alertdialog";
  title?: string;
  /** What it is about, below the title. */
  desc?: string;
  /** What a screen reader calls it, if not by its title. */
  label?: string;
  /** Puts a cross into the corner. */
  onClose?(): void;
  closeID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands in the middle of a light box: one frame and one kind of button for all of them. */
export function LightBoxCard({
  testID,
  role = "dialog",
  title,
  desc,
  label = title,
  style,
  children,
  ...rest
}: Props) {
  const { surface, secondaryText } = usePalette();
  const sheet = boxSheet.compile(useWindowDimensions(), useTheme());
  return (
    <View
      testID={testID}
      role={role}
      aria-modal
      aria-label={label}
      style={[sheet.box, { backgroundColor: surface }, style]}
    >
      {title ? (
        <View style={sheet.head}>
          <BoxTitle>{title}</BoxTitle>
          {desc ? (
            <DefaultText kind="translation" style={[sheet.centred, { color: secondaryText }]}>
              {desc}
            </DefaultText>
          ) : null}
        </View>
      ) : null}
      <ButtonCorner value={corners.cover}>{children}</ButtonCorner>
      {rest.onClose ? <CloseButton testID={rest.closeID} onPress={rest.onClose} /> : null}
    </View>
  );
}

/** For boxes in which something stands above it, or which scroll it away. */
export function BoxTitle({ children }: { children: string }) {
  const { text } = usePalette();
  const sheet = boxSheet.compile(useWindowDimensions(), useTheme());
  return (
    <DefaultText role="heading" style={[sheet.title, { color: text }]}>
      {children}
    </DefaultText>
  );
}

const boxSheet = defineStyleSheet({
  baseStyles: (scale) => ({
    box: { flexShrink: 1, borderRadius: corners.dialog, ...elevation.floating },
    // Clear of the cross.
    head: { gap: 4, paddingTop: scale(20), paddingBottom: scale(12), paddingHorizontal: 32 },
    centred: { textAlign: "center" },
    title: { fontSize: scale(16), lineHeight: scale(22), fontWeight: "bold", textAlign: "center" },
  }),
});
