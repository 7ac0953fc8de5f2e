/*
 * Checks `totalScore` as questions times points, before and after a restart without credit.
 */
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { ObservableSkillGameStats } from "./ObservableSkillGameStats";

test("the highest score follows the number of questions, and stays without credit through a restart", () => {
  const stats = new ObservableSkillGameStats({ section: "match" });
  expect(stats.totalScore).toBe(config.match.scorePerWordFirst);
  set("challengePointInGame", 3);
  stats.isPlayNotPoint = true;
  stats.reset(4);
  // Four questions at 3 points each; `reset` leaves `isPlayNotPoint` alone.
  expect(stats.totalScore).toBe(12);
});
