/*
 * Checks that the highest score is the number of questions times the points for each: 4 questions
 * at 3 points make 12, also with isPlayNotPoint set.
 */
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { ObservableMatchGameStats } from "./MatchScreenDelegate";

test("the highest score follows the number of questions, and stays without credit through a restart", () => {
  const stats = new ObservableMatchGameStats();
  expect(stats.totalScore).toBe(config.match.scorePerWordFirst);
  set("challengePointInGame", 3);
  stats.isPlayNotPoint = true;
  stats.reset(4);
  expect(stats.totalScore).toBe(12);
});
