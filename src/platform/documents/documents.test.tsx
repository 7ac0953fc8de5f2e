import { act, render } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { DocumentTextReader, documents } from "./index";
import type TextPage from "./TextPage";

let page: ComponentProps<typeof TextPage> | undefined;

jest.mock("./TextPage", () => ({
  __esModule: true,
  default: (props: ComponentProps<typeof TextPage>) => {
    page = props;
    return null;
  },
}));

/** The view follows each change of the queue. */
const change = (step: () => unknown) =>
  act(async () => {
    await step();
  });

test("documents are read one after the other, and one that fails or is given up holds up no other", async () => {
  await render(<DocumentTextReader />);
  const leaving = new AbortController();
  let outcomes: Promise<unknown[]> = Promise.resolve([]);
  await change(() => {
    const texts = ["first", "broken", "left", "last"].map((path) =>
      documents.getText(path, path === "left" ? { signal: leaving.signal } : undefined),
    );
    // Failures become their messages, so that one list shows how all four ended.
    outcomes = Promise.all(texts.map((text) => text.catch(({ message }) => message)));
  });
  await change(() => page?.onText("one"));
  await change(() => page?.dom?.onRenderProcessGone?.({} as never));
  // By now "left" is at the head; its abort must bring up "last".
  await change(() => leaving.abort(new Error("given up")));
  await change(() => page?.onText("four"));
  expect(await outcomes).toEqual(["one", "The page that reads documents has ended.", "given up", "four"]);
});
