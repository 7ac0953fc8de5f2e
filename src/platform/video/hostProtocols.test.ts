/*
 * Feeds sample messages of both hosts to their `read` and compares the whole report, so a field
 * too many fails as well as one too few. Messages that tell nothing useful must give an empty
 * report. A last test puts an awkward id into an address.
 */
import { hostProtocols } from "./hostProtocols";

const { youtube, vimeo } = hostProtocols;

test.each([
  [youtube, { event: "onReady" }, { isReady: true }],
  [youtube, { event: "infoDelivery", info: { currentTime: 4.2 } }, { time: 4.2 }],
  [
    youtube,
    { event: "initialDelivery", info: { duration: 90, playerState: 1 } },
    { duration: 90, isPlaying: true, isLoading: false },
  ],
  [youtube, { event: "onStateChange", info: 0 }, { isPlaying: false, isLoading: false, hasEnded: true }],
  // Waiting for data is no pause.
  [youtube, { event: "onStateChange", info: 3 }, { isLoading: true }],
  [youtube, { event: "apiInfoDelivery" }, {}],
  [vimeo, { event: "timeupdate", data: { seconds: 3, duration: 60 } }, { time: 3, duration: 60 }],
  [vimeo, { event: "bufferstart" }, { isLoading: true }],
  [vimeo, { event: "ended" }, { isPlaying: false, hasEnded: true }],
  [vimeo, { method: "addEventListener" }, {}],
])("a host's message is understood: %#", (protocol, message, report) => {
  expect(protocol.read(message)).toEqual(report);
});

test("an id cannot change the address it is put into", () => {
  // The quote, question mark, equals sign and ampersand are all encoded, so the id stays one part
  // of the path and the query begins after it.
  expect(youtube.getAddress('x"?a=1&b')).toContain("/embed/x%22%3Fa%3D1%26b?");
});
