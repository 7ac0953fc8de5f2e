import { act, render, screen } from "@testing-library/react-native";
import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import { Text } from "react-native";
import type { WebViewProps } from "react-native-webview";
import { WordCutterPage, wordCutter } from "./index";

/**
 * The props of the latest render, and a way to run scripts in that view's window.
 */
let view: WebViewProps & { run(script: string): void };

/** A web view as far as its page only answers messages, which Node.js can do too. */
jest.mock("react-native-webview", () => {
  const { useImperativeHandle, useState } = jest.requireActual<typeof import("react")>("react");
  function WebView(props: WebViewProps & { ref: Ref<object> }) {
    // State keeps one window for as long as the view is mounted. A restart changes the key, so the
    // next view begins with a window in which nobody listens yet.
    const [window] = useState(() => new EventTarget());
    const postMessage = (data: string) => props.onMessage?.({ nativeEvent: { data } } as never);
    Object.assign(window, { ReactNativeWebView: { postMessage } });
    const run = (script: string) => new Function("window", script)(window);
    useImperativeHandle(props.ref, () => ({ injectJavaScript: run }));
    view = { ...props, run };
    return null;
  }
  return { WebView };
});

/**
 * The script has to run first: `onLoad` sends the waiting questions at once, and without a
 * listener they would be lost.
 */
const load = () =>
  act(async () => {
    view.run(view.injectedJavaScript!);
    view.onLoad?.({} as never);
  });

test("a text learns its words from a web view, and what was drawn with a guess is drawn anew", async () => {
  await render(<WordCutterPage />);
  const Words = observer(() => (
    <Text testID="words">{wordCutter.cut("日本語を")?.join(" ") ?? "guess"}</Text>
  ));
  await render(<Words />);
  expect(screen.getByTestId("words")).toHaveTextContent("guess");
  let learning: Promise<void> | undefined;
  await act(async () => {
    learning = wordCutter.learn?.(["请问洗手间在哪里"]);
  });
  await load();
  await learning;
  expect(wordCutter.cut("请问洗手间在哪里")).toEqual(["请问", "洗手间", "在", "哪里"]);
  expect(wordCutter.learn?.(["请问洗手间在哪里"])).toBeUndefined();
  expect(await screen.findByText("日本語 を")).toBeTruthy();
});

test("nobody waits for a page that the system has ended, and the next one answers again", async () => {
  await render(<WordCutterPage />);
  const learning = wordCutter.learn?.(["学校で"]);
  // This ends every open question without an answer, so `learning` resolves although no words were
  // learned.
  await act(async () => view.onRenderProcessGone?.({} as never));
  await learning;
  expect(wordCutter.cut("学校で")).toBeUndefined();
  await load();
  await act(async () => wordCutter.learn?.(["学校で"]));
  expect(wordCutter.cut("学校で")).toEqual(["学校", "で"]);
});
