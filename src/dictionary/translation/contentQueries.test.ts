/*
 * Runs the real queries against a test server, first with a connection and then without one.
 */
import { runInAction } from "mobx";
import { getSpeechUrl } from "@/state/speech/getSpeechUrl";
import { ttsKey } from "@/state/speech/ttsKey";
import { startTestServer } from "../../../local-server/testing/startTestServer";
import { createLookupApp } from "../testing/createLookupApp";
import { machineTranslate } from "./machineTranslate";
import { mapDefinitions } from "./mapDefinitions";
import { topDefAPI } from "./topDefAPI";

test("the services understand the queries for definitions and speech, none of which is sent offline", async () => {
  const server = await startTestServer();
  try {
    const { rootStore, asked } = await createLookupApp(server.url);
    expect((await topDefAPI("water"))[0]).toMatchObject({ orthography: "water", POS: "noun" });
    const { source } = await machineTranslate("water", "vi", "en");
    expect(mapDefinitions(source?.definitions).map(({ pos }) => pos)).toContain("verb");
    expect(await ttsKey("water")).toBeNull();
    expect(getSpeechUrl(" Water ")).toContain("&q=water&");

    runInAction(() => {
      rootStore.networkStore.isConnected = false;
    });
    // Drops the requests of the connected half, so that the empty list expected at the end speaks
    // of the offline half alone.
    asked.length = 0;
    await expect(topDefAPI("water")).rejects.toBeDefined();
    // Offline `ttsKey` gives undefined, which differs from the null that it gives for the same
    // word above while connected.
    expect([await ttsKey("water"), getSpeechUrl("water"), asked]).toEqual([undefined, undefined, []]);
  } finally {
    // Closes the server also when an expectation fails.
    await server.close();
  }
});
