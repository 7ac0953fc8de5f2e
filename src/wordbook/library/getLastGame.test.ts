/*
 * Takes the rows of gameTable that have a mode and checks that the stored screen name leads back
 * to the same row.
 */
import { gameTable } from "@/state/games/gameTable";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import { getLastGame } from "./getLastGame";
import { getTypeCount } from "./ObservableMyLibraryScreen";

/**
 * Due counts differ by skill, 1, 2 and 3, so that a mixed-up skill shows in the number.
 */
const book = new ObservableCategory(
  { categoryName: "Fruit", totalCount: 9 },
  {
    spacedRepetitionCounts: { due: 1, new: 0 },
    writingCounts: { due: 2, new: 0 },
    speakingCounts: { due: 3, new: 0 },
  },
);
const counts = { Input: 1, Writing: 2, Speaking: 3 };

test.each(gameTable.filter(({ mode }) => mode))(
  "$screenName is offered again after it was played, with what waits for its own skill",
  (game) => {
    const last = getLastGame(game.screenName);
    expect(last).toBe(game);
    // The mixed game takes the skill with the most words.
    const skill = game.skill ?? "Speaking";
    expect(getTypeCount([book], last.skill).due).toBe(counts[skill]);
  },
);
