import { act, render, screen } from "@testing-library/react-native";
import { useImperativeHandle } from "react";
import { Text } from "react-native";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { HiddenViews } from "./AppRoot";
import { getLinkYt, refGetYtLink, type YoutubeLink } from "./getLinkYt";

function Resolver() {
  // React calls refGetYtLink with this object once the view has mounted, which ends the wait in
  // getLinkYt.
  useImperativeHandle(refGetYtLink, () => ({
    setVideo: async (id) => ({ url: `https://videos.test/${id}` }),
  }));
  return <Text>resolver</Text>;
}

test("a video that opens before the resolver is there still gets its address", async () => {
  // React also writes an error caught by a boundary to the console, which would clutter the test's
  // output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const reported = jest.fn();
  setFailureReporter(reported);
  const links: YoutubeLink[] = [];
  // Not awaited: nothing can answer before the render below, so the test would stand still here.
  void getLinkYt("abc").then((link) => links.push(link));
  expect(links).toEqual([]);
  await render(
    <HiddenViews
      table={{ Broken: () => Promise.reject(new Error("not loaded")), Resolver: async () => Resolver }}
    />,
  );
  // Gives the loaders' promises, and the link that waits on them, time to settle.
  await act(async () => {});
  expect(links).toEqual([{ url: "https://videos.test/abc" }]);
  // One that fails is reported, and takes nothing else with it.
  expect(reported).toHaveBeenCalledWith(expect.objectContaining({ message: "not loaded" }), "Broken");
  // The box is aria-hidden, and queries may pass over such elements unless told otherwise.
  expect(screen.getByText("resolver", { includeHiddenElements: true })).toBeOnTheScreen();
});
