/*
 * Checks when `FallbackImage` reports a picture that will not load. `failTwice` sets the two
 * switches that govern reports, makes the picture fail at its first address and then at the
 * mirror, and returns the fields of each form posted. Both mocks keep the tests off the network.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { setInfoToTrack } from "@/core/analytics/infoToTrack";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import * as remoteSettings from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";
import { shownMessage } from "../messages/messages";
import { FallbackImage } from "./FallbackImage";

jest.mock("@/core/request/postWebForm", () => ({ postWebForm: jest.fn(async () => {}) }));
// Finds the same mirror each time, so after the second failure the component has nothing new to
// try and stops there.
jest.mock("@/core/text/fetchPathImg", () => ({
  fetchPathImg: async (_uri: string, onFound: (address: string) => void) => onFound("https://mirror/cat.png"),
}));

const getPicture = () => screen.getByTestId("picture");
const fail = () => fireEvent(getPicture(), "error", { nativeEvent: { error: "Not found" } });

/**
 * The switches and the mock's calls outlive a test, so each run sets or clears all three before
 * rendering.
 */
async function failTwice(isSharing: boolean, isHidden: boolean) {
  jest.mocked(postWebForm).mockClear();
  RemoteLogger.analyticsEnabled = isSharing;
  remoteSettings.set("hiddenReportTracking", isHidden);
  await render(<FallbackImage testID="picture" uri="https://media/cat.png" />);
  await fail();
  // The second error must wait for the mirror to be the source; sent sooner, it would count
  // against the first address and report nothing.
  await waitFor(() => expect(JSON.stringify(getPicture().props.source)).toContain("mirror"));
  await fail();
  return jest.mocked(postWebForm).mock.calls.map(([, fields]) => Object.fromEntries(fields));
}

it("reports a picture that fails at its other address too, without the learner's name and unseen", async () => {
  setInfoToTrack({ userId: "ann", courseName: "Travel", lessonName: "Pets" });
  expect(await failTwice(true, false)).toMatchObject([
    {
      "entry.745178705": "c: Travel-u: -l: Pets-v: ",
      "entry.1060857922":
        '{"message":"image not play","uri1":"https://media/cat.png","uri":"https://mirror/cat.png"}',
      "entry.1210806792": "ann",
      "entry.1642699392": "",
      "entry.1995857748": "",
    },
  ]);
  expect(shownMessage.get()).toBeNull();
});

// Each case differs from the reporting test in one switch, which shows that either alone is enough
// to stop a report.
it.each([
  ["the learner shares no data", false, false],
  ["reports are switched off", true, true],
])("reports nothing when %s", async (_case, isSharing, isHidden) => {
  expect(await failTwice(isSharing, isHidden)).toEqual([]);
});
