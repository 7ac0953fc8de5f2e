import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import type { Layout } from "../../styles/Layout";
import { defaultHorizontalMarginByBreakpoints } from "../../styles/ResponsiveStyleSheet";
import { LightBoxFrame } from "./LightBoxFrame";
import type { LightBoxViewProps } from "./LightBoxViewProps";

export interface MenuBodyProps {
  theme: Theme;
  screenLayout: Layout;
  close(): void;
}

interface Props extends LightBoxViewProps {
  boxContainer?: StyleProp<ViewStyle>;
  children(body: MenuBodyProps): ReactNode;
}

/** A title, a line of explanation, four rows and the buttons. */
const LEAST_MENU_HEIGHT = 360;

/** In a low window the margin gives way before the rows do. */
const getVerticalMargin = ({ height }: Layout) =>
  Math.min(150, Math.max(16, (height - LEAST_MENU_HEIGHT) / 2));

/** Draws a menu in the middle of the window; a long one scrolls inside. */
export const MenuFrame = observer(function MenuFrame({ boxContainer, children, ...props }: Props) {
  return (
    <LightBoxFrame
      {...props}
      containerStyle={(theme, layout) => [
        lightBoxMenuScreenResponsiveStyles.compile(layout, theme).light_box_container,
        { paddingVertical: getVerticalMargin(layout) },
        boxContainer,
      ]}
      innerStyle={{ alignSelf: "center", width: "100%", maxWidth: 480 }}
    >
      {(theme, screenLayout) =>
        children({ theme, screenLayout, close: () => props.navigatorDelegate.dismissLightBox() })
      }
    </LightBoxFrame>
  );
});

const lightBoxMenuScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (_scale, byBreakpoints) => ({
    light_box_container: {
      justifyContent: "center",
      paddingHorizontal: byBreakpoints(defaultHorizontalMarginByBreakpoints),
    },
  }),
});
