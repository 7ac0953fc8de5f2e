import { type TopBarStyles, topBarStyles } from "../top-bar/topBarStyles";

/** The top bar's own styles with the colours of one kind of screens. */
export const createTopBarStyles = (
  theme: "light" | "dark",
  title: string,
  touchable: string,
  touchableText: string,
): TopBarStyles => ({
  ...topBarStyles[theme],
  title: { color: title },
  touchable: { backgroundColor: touchable },
  touchable_text: { color: touchableText },
});
