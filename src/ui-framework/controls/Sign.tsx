/*
 * Draws an icon from path data on a grid of 24 by 24, scaled to the size asked for and hidden from
 * screen readers. The outline is stroked in the given colour, and names from `SOLIDS` are filled
 * with it too.
 */
import Svg, { Path } from "react-native-svg";

/**
 * Shared by `star` and `star-outline`, so one can replace the other without a change of shape.
 */
const STAR = "M12 2.6l2.5 6.7 7.2.3-5.6 4.5 1.9 6.9-6-4-6 4 1.9-6.9-5.6-4.5 7.2-.3Z";

const OUTLINES = {
  bulb: "M9.5 18v-1.5c0-2.2-3.5-3.6-3.5-8a6 6 0 0 1 12 0c0 4.4-3.5 5.8-3.5 8V18ZM10.5 21.5h3",
  close: "M6.5 6.5l11 11M17.5 6.5l-11 11",
  flower:
    "M8.7 7.5a3.6 3.6 0 1 1 6.6 0 3.6 3.6 0 1 1 2 6.2A3.6 3.6 0 1 1 12 17.6a3.6 3.6 0 1 1-5.3-3.9 3.6 3.6 0 1 1 2-6.2ZM12 10a2 2 0 1 0 0 4 2 2 0 0 0 0-4Z",
  sort: "M8 20V4M4 8l4-4 4 4M16 4v16M12 16l4 4 4-4",
  "star-outline": STAR,
};
/**
 * Being listed here is what fills a sign, by the test `name in SOLIDS`.
 */
const SOLIDS = {
  flash: "M14 2 5 13.5h6L10 22l9-11.5h-6Z",
  heart: "M12 20.3C6.5 16.6 3 13.2 3 8.8a4.7 4.7 0 0 1 9-2 4.7 4.7 0 0 1 9 2c0 4.4-3.5 7.8-9 11.5Z",
  star: STAR,
};
/**
 * `SOLIDS` is spread last, so its path would win if a name stood in both.
 */
const PATHS = { ...OUTLINES, ...SOLIDS };

/** The few signs that Feather lacks, or has only in outline: a second icon font would weigh 390 kB. */
export function Sign({ name, size, color }: { name: keyof typeof PATHS; size: number; color: string }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={PATHS[name]}
        fill={name in SOLIDS ? color : "none"}
        stroke={color}
        strokeWidth={name === "close" ? 2.2 : name === "sort" ? 2 : 1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
