/*
 * Carries out the native requests of Expo's `fetch` with Node's HTTP client, so that tests can
 * talk to real local servers. `NativeRequest.start` resolves once the headers are there and hands
 * the message to its `NativeResponse`, from which the body is read afterwards. `openRequests`
 * shows tests what is still under way.
 */
import { type ClientRequest, type IncomingMessage, request } from "node:http";
import { buffer } from "node:stream/consumers";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

/** Those whose answer has not come whole yet. */
export const openRequests = new Set<ClientRequest>();

class NativeResponse extends Emitter {
  message?: IncomingMessage;

  get status() {
    return this.message?.statusCode;
  }

  get _rawHeaders() {
    // Node gives a repeated `set-cookie` as an array, which becomes one string: `a=1` and `b=2`
    // turn into `a=1,b=2`.
    return Object.entries(this.message?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }

  async startStreaming() {
    return new Uint8Array(await buffer(this.message!));
  }

  cancelStreaming() {
    this.message?.destroy();
  }

  async arrayBuffer() {
    // `startStreaming` copies the bytes, so this buffer holds just the body. That of a Node
    // `Buffer` may be a larger shared one.
    return (await this.startStreaming()).buffer;
  }

  async text() {
    return (await buffer(this.message!)).toString();
  }
}

class NativeRequest {
  private sent?: ClientRequest;

  constructor(private readonly response: NativeResponse) {}

  start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
    return new Promise<void>((resolve, reject) => {
      // Without a shared agent each request has a connection of its own, and none is left open for
      // a later one.
      const options = { method: init.method, headers: Object.fromEntries(init.headers), agent: false };
      const sent = request(url, options, (message) => {
        this.response.message = message;
        resolve();
      });
      this.sent = sent;
      openRequests.add(sent);
      // `close` also follows an error or a `destroy`, so cancelled requests leave the set too.
      sent.on("close", () => openRequests.delete(sent));
      sent.on("error", reject).end(body ?? undefined);
    });
  }

  cancel() {
    this.sent?.destroy();
  }
}

// The global `fetch` is Expo's already; with this it reaches servers on this machine.
replaceNativeModule("ExpoFetchModule", { NativeRequest, NativeResponse });

// Jest leaves Node's forms in place, which take other parts than the phone's.
const { installFormDataPatch } = jest.requireActual("expo/src/winter/FormData");
globalThis.FormData = installFormDataPatch(
  jest.requireActual("react-native/Libraries/Network/FormData").default,
);
