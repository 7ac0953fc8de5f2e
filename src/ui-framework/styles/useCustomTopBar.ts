import { CustomViewName } from "@/core/enums/CustomViewName";
import type { ScreenName } from "@/core/enums/ScreenName";
import { mergeDeep, type TopBarOptions } from "@/platform/navigation";
import type { TopBarStyles } from "../top-bar/topBarStyles";

interface CustomTopBarOptions extends TopBarOptions {
  screenName: ScreenName;
  styles: { light: Partial<TopBarStyles>; dark: Partial<TopBarStyles> };
}

/** The options of a top bar that the app draws itself, from the top-bar model of the screen. */
export function useCustomTopBar(options: CustomTopBarOptions): TopBarOptions {
  const { screenName, styles } = options;
  const passProps = { passedProps: { screenName, styles } };
  const component = { name: CustomViewName.TOP_BAR, alignment: "fill", passProps } as const;
  return mergeDeep<TopBarOptions>({ title: { component }, backButton: { visible: false } }, options);
}
