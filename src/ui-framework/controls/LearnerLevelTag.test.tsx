/*
 * Renders the tag once for each entry of `levels` and finds it by its spoken name. A colour that
 * is missing from the set, or is not six hex digits, fails.
 */
import { render, screen } from "@testing-library/react-native";
import { levels } from "@/core/tables/levels";
import { LearnerLevelTag } from "./LearnerLevelTag";

jest.mock("expo-linear-gradient", () => ({ LinearGradient: "LinearGradient" }));

test("every level is drawn on colours, not on their names", async () => {
  const color = expect.stringMatching(/^#[\dA-F]{6}$/i);
  for (const { id, displayName } of levels) {
    await render(<LearnerLevelTag level={id} />);
    expect(screen.getByLabelText(displayName).props.colors).toEqual([color, color]);
  }
});
