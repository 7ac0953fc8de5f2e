/*
 * Renders one component at three places of a game stage and reads the theme that each is given.
 * Only the one wrapped by `onPaper` may follow the app.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { GameStage } from "./GameStage";
import { onPaper } from "./onPaper";

const Shown = ({ name }: { name: string }) => <Text>{`${name}: ${useTheme()}`}</Text>;
const Card = onPaper(Shown);

test.each(Object.values(Theme))(
  "on the night of a game in the %s app, cards keep its theme",
  async (theme) => {
    await render(
      <ThemeProvider theme={theme}>
        <GameStage layout={{ width: 390, height: 844 }} top={<Shown name="top" />}>
          <Shown name="button" />
          <Card name="card" />
        </GameStage>
      </ThemeProvider>,
    );
    // In the dark app all three read dark, so the light case is what tells the card apart.
    for (const text of ["top: dark", "button: dark", `card: ${theme}`])
      expect(screen.getByText(text)).toBeOnTheScreen();
  },
);
