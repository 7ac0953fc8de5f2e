import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { ObservableMatchGameStats } from "./ObservableMatchGameStats";

test("the highest score follows the number of questions, and stays without credit through a restart", () => {
  const stats = new ObservableMatchGameStats(0, false, 0, 0, 0);
  expect(stats.totalScore).toBe(config.match.scorePerWordFirst);
  set("challengePointInGame", 3);
  stats.isPlayNotPoint = true;
  stats.reset(0, 0, 0, 4);
  expect(stats.totalScore).toBe(12);
});
