/*
 * Draws a large and a small four-pointed star as one filled path, hidden from screen readers.
 */
import Svg, { Path } from "react-native-svg";

interface Props {
  color: string;
  /**
   * Sets the height too, so the drawing stays square: at 12 the 24-unit view box is drawn at half
   * scale.
   */
  width: number;
}

/** The sign of the AI, which Feather lacks. */
export const Sparkles = ({ color, width }: Props) => (
  <Svg aria-hidden width={width} height={width} viewBox="0 0 24 24">
    <Path
      fill={color}
      d="M10 1l2.5 6.5L19 10l-6.5 2.5L10 19l-2.5-6.5L1 10l6.5-2.5ZM19 14.5l1.2 3.1 3.1 1.2-3.1 1.2-1.2 3.1-1.2-3.1-3.1-1.2 3.1-1.2Z"
    />
  </Svg>
);
