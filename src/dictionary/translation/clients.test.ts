/*
 * Checks how the clients of outside services turn raw answers into records. Requests go to a
 * replaced `httpClient.request`, so no network is needed: `answerWith` settles the body, the
 * client is called, and the next `answerWith` takes the place of the last. The test of recordings
 * only builds an address and sends nothing.
 */
import { httpClient } from "@/core/request/httpClient";
import { buildWebSpeechUrl } from "@/state/speech/buildWebSpeechUrl";
import { fetchSlangDefinitions } from "./fetchSlangDefinitions";
import { transcribeIpa } from "./transcribeIpa";
import { translateMicrosoft } from "./translateMicrosoft";

const answerWith = (data: unknown) =>
  jest.spyOn(httpClient, "request").mockResolvedValue({ data, status: 200, headers: {} });

test("a word that is said in two ways gives both, and other texts their transcription", async () => {
  const notes = "Said [riːd]: <i>verb</i> now and [red]: <i>past</i> then";
  // The client lowers the capital of "Re-read" and turns its hyphen into an underscore, so the
  // script has to name its variables `re_read_val` and `re_read_notes` to be found.
  answerWith(`<script>re_read_val = ["a","b"]; var re_read_notes = "${notes}";</script>`);
  expect(await transcribeIpa({ text: "Re-read" })).toEqual({
    data: [
      { pron: "riːd", POS: "verb" },
      { pron: "red", POS: "past" },
    ],
  });
  // Without notes in a script, the element with the id `transcr_output` is the answer, with its
  // tags and without its neighbours.
  const block = '<div id="transcr_output">həˈloʊ</div>';
  answerWith(`<p>Result</p>${block}<p>More</p>`);
  expect(await transcribeIpa({ text: "hello" })).toEqual({ text: [block] });
});

test("slang keeps the first ten meanings", async () => {
  const meaning = { word: "lit", definition: "great", thumbs_up: 9, thumbs_down: 1 };
  answerWith({ list: Array(25).fill(meaning) });
  expect((await fetchSlangDefinitions("lit")).data).toMatchObject({
    original: "lit",
    translations: Array(10).fill({ title: "lit", def: "great", likes: 9, dislikes: 1 }),
  });
  // A body without a list counts as no meanings, while the plain text further down is a parse
  // error.
  answerWith({});
  expect(await fetchSlangDefinitions("x")).toEqual({
    error: false,
    data: { original: "x", translations: [] },
  });
  answerWith("<html>");
  expect(await fetchSlangDefinitions("x")).toEqual({ error: true, data: "parse error" });
});

test("services that cannot be reached answer with their failure", async () => {
  const error = new Error("offline");
  jest.spyOn(httpClient, "request").mockRejectedValue(error);
  expect(await transcribeIpa({ text: "x" })).toEqual({ err: true, message: "offline" });
  expect(await fetchSlangDefinitions("x")).toEqual({ text: "x", error });
  expect(await translateMicrosoft("x")).toEqual({ text: "x", error });
});

test.each([
  ["en", "en-BR"],
  ["es", "es-419"],
  ["fr", "fr"],
])("recordings in %s are asked for as %s", (languageCode, expected) => {
  // `searchParams` undoes the escaping. An ampersand left as it is would end `q` early, and the
  // length 5 counts the characters before they are escaped.
  const { searchParams } = new URL(buildWebSpeechUrl("a & b", languageCode));
  expect([searchParams.get("tl"), searchParams.get("q"), searchParams.get("textlen")]).toEqual([
    expected,
    "a & b",
    "5",
  ]);
});
