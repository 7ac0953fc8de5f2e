import { ActivityState } from "@/core/enums/ActivityState";
import { until } from "@/core/testing/until";
import { startTestServer } from "../../../local-server/testing/startTestServer";
import { startLearner } from "../testing/startLearner";
import { StatisticsDelegate, type StatisticsState } from "./StatisticsDelegate";

test("whoever the server no longer knows is sent to sign in again", async () => {
  const server = await startTestServer();
  const account = await server.signUp("ann@example.com");
  const ask = async (token: string) => {
    const { bus } = await startLearner(server, { ...account, token });
    const state: StatisticsState = { statistics: undefined, fetchState: ActivityState.INACTIVE };
    let isUnauthorized = false;
    const delegate = new StatisticsDelegate(bus, state);
    delegate.getStatistics(() => {
      isUnauthorized = true;
    });
    await until(() => state.fetchState !== ActivityState.ACTIVE);
    return { ...state, isUnauthorized };
  };
  const known = { fetchState: ActivityState.INACTIVE, isUnauthorized: false };
  expect(await ask(account.token)).toMatchObject({ ...known, statistics: { totalWord: 0 } });
  expect(await ask("forged")).toMatchObject({ fetchState: ActivityState.ERROR, isUnauthorized: true });
  await server.close();
});
