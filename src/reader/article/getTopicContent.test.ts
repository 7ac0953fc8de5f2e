/*
 * Runs getTopicContent against a mocked clock and a queue of four answers, so each result shows
 * whether a call used the cache or the next answer.
 */
import { httpClient } from "@/core/request/httpClient";
import { getTopicContent, topicContentCache } from "./getTopicContent";

const answer = (data: unknown) => ({ data: data as never, status: 200, headers: {} });

test("the content of a page is kept for a day, and a failure not at all", async () => {
  const url = "https://example.com/cats";
  const now = jest.spyOn(Date, "now").mockReturnValue(0);
  const content = (title: string) => ({ title, content: "<p>Cats</p>", image: "" });
  jest
    .spyOn(httpClient, "request")
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValueOnce(answer({ ...content("Wrong"), err: "busy" }))
    .mockResolvedValueOnce(answer(content("First")))
    .mockResolvedValueOnce(answer(content("Second")));
  // A rejected request and a reply with a truthy err both store nothing, so the second call asks
  // again.
  expect([await getTopicContent(url), await getTopicContent(url)]).toEqual([null, null]);
  expect(await getTopicContent(url)).toEqual({ ...content("First"), url });

  now.mockReturnValue(86_400_000);
  // The age limit is inclusive: at exactly 86,400,000 ms the first entry is still fresh, and this
  // set changes nothing.
  topicContentCache.set(url, { ...content("Late"), url });
  expect(await getTopicContent(url)).toMatchObject({ title: "First" });
  now.mockReturnValue(86_400_001);
  expect(await getTopicContent(url)).toMatchObject({ title: "Second" });
});
