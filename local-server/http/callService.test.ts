/*
 * Checks that the time limit of `callService` covers reading the body as well as waiting for the
 * answer to begin, using a local service that stalls at either point.
 */
import type { ServerResponse } from "node:http";
import { startOutsideService } from "../testing/startOutsideService";
import { callService } from "./callService";

test.each<[string, (response: ServerResponse) => unknown]>([
  ["never begins", () => {}],
  ["stops in the middle", (response) => response.writeHead(200).write("{")],
])("nobody waits longer than agreed for an answer that %s", async (_, respond) => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  const service = await startOutsideService(respond);
  // `name` opens the expected message.
  const call = { name: "It", base: service.url, path: "answer", timeLimit: 50 };
  await expect(callService(call, (response) => response.json())).rejects.toThrow("It took too long");
  await service.close();
});
