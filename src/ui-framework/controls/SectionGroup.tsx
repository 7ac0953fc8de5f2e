import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { config } from "@/core/config/config";
import { defineStyleSheet } from "../styles/defineStyleSheet";
import type { Layout } from "../styles/Layout";
import { useTheme } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { RowCard } from "./RowCard";

interface Props {
  testID?: string;
  screenLayout: Layout;
  description?: ReactElement;
  icon?: ReactElement;
  header?: string;
  isUpperCase?: boolean;
  children?: ReactNode;
}

/** Rows that belong together, on a card below their title. */
export function SectionGroup(props: Props) {
  const { screenLayout, description, icon, header = "", isUpperCase = false, children } = props;
  const theme = useTheme();
  const styles = sectionGroupResponsiveStyles.compile(screenLayout, theme);
  return (
    <View testID={props.testID} style={styles.container}>
      {description ? <View style={styles.header_container}>{description}</View> : null}
      <View style={styles.header_container}>
        {icon}
        {header ? (
          <DefaultText role="heading" style={styles.header}>
            {isUpperCase ? header.toUpperCase() : header}
          </DefaultText>
        ) : null}
      </View>
      <RowCard style={styles.item_container}>{children}</RowCard>
    </View>
  );
}

const { light, dark } = config.styles;

const sectionGroupResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: { marginBottom: scale(22) },
    header_container: {
      flexDirection: "row",
      alignItems: "center",
      gap: 8,
      paddingHorizontal: scale(16),
      paddingBottom: scale(8),
    },
    header: { fontSize: scale(16), lineHeight: scale(20), fontWeight: "600" },
    item_container: { marginHorizontal: scale(16) },
  }),
  lightStyles: () => ({ header: { color: light.secondaryTextColor } }),
  darkStyles: () => ({
    header: { color: dark.highEmphasis },
    item_container: { borderTopColor: dark.primaryBorderColor },
  }),
});
