/*
 * Checks the two ways through the rating question: praise that leads to the store, and criticism
 * that is sent as feedback. Each test opens a fresh model, store and delegate with a fake
 * navigator, then calls the delegate as the view would. The expectations cover the step shown, the
 * calls to the outside and what is kept in the store and in storage.
 */
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { whenIdle } from "@/core/testing/whenIdle";
import { links } from "@/platform/links/index.node";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ReportBugDelegate } from "../contact/ReportBugDelegate";
import { ObservableRatingScreen, RatingScreenDelegate, RatingStep } from "./RatingScreenDelegate";

function open() {
  const screen = new ObservableRatingScreen();
  const globalVarStore = new ObservableGlobalVarStore();
  const onBack = jest.fn();
  // The delegate builds its own ReportBugDelegate, so the method is replaced on the prototype,
  // before any instance calls it.
  const send = jest.spyOn(ReportBugDelegate.prototype, "reportBug").mockResolvedValue();
  const navigator = createFakeNavigator();
  const delegate = new RatingScreenDelegate(
    createFakeScreen({
      observableScreen: screen,
      rootStore: { globalVarStore },
      navigatorDelegate: navigator,
      passedProps: { onBack },
    }),
  );
  return { screen, globalVarStore, onBack, send, navigator, delegate };
}

test("who likes the app is led to the store, gets coins, and is never asked again", async () => {
  const { screen, globalVarStore, onBack, navigator, delegate } = open();
  // Without a rating next changes nothing, so the step is still RATE.
  delegate.next();
  expect([screen.state, screen.pointDesc]).toEqual([RatingStep.RATE, "none"]);
  delegate.rate(4);
  delegate.next();
  expect(screen.state).toBe(RatingStep.REVIEW);
  await delegate.openRatingStore();
  expect(links.state.opened).toHaveLength(1);
  expect(navigator.showLightBox).toHaveBeenCalledTimes(1);
  // The coins come first; closing them goes on.
  expect(onBack).not.toHaveBeenCalled();
  expect(globalVarStore.ratedApp).toBe(true);
  expect(await KeyValueStorage.getString("RATED_APP")).toBe("true");

  // Coins are neither promised nor offered a second time.
  expect(delegate.bringsCoins).toBe(false);
  // ratedApp is set by now, so no light box opens and onBack is called straight away.
  await delegate.openRatingStore();
  expect(navigator.showLightBox).toHaveBeenCalledTimes(1);
  expect(onBack).toHaveBeenCalledTimes(1);
});

test("criticism is sent once, can be sent again after a failure, and puts the next question off", async () => {
  const { screen, globalVarStore, onBack, send, delegate } = open();
  delegate.rate(2);
  delegate.next();
  // Spaces and a line break trim to nothing, so sendForm returns before it reports.
  delegate.onChangeText(" \n ");
  await delegate.sendForm();
  expect(send).not.toHaveBeenCalled();
  delegate.onChangeText("More tea");
  send.mockRejectedValueOnce(new Error("No network"));
  // The first call sets isSending before it waits, so the second returns at once and a single
  // report goes out. That one is rejected, which keeps the step at FEEDBACK and clears isSending
  // for the next try.
  await Promise.all([delegate.sendForm(), delegate.sendForm()]);
  expect(send.mock.calls).toEqual([[{ status: "Feedback", description: "Rating 2 of 5\n\nMore tea" }]]);
  expect(screen.state).toBe(RatingStep.FEEDBACK);
  await delegate.sendForm();
  expect(screen.state).toBe(RatingStep.THANKS);
  delegate.close();
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(globalVarStore.ratingType).toBe("type3");
  // close starts its writes to storage without waiting for them, so they need time to finish
  // before the value is read.
  await whenIdle();
  expect(await KeyValueStorage.getString("RATING_TIME")).toBe(globalVarStore.ratingTime);
});
