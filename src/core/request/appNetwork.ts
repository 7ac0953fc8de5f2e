import { lifecycle } from "@/platform/lifecycle";
import { network } from "@/platform/network";
import type { Network, NetworkState } from "@/platform/network/types";

/** How long a request waits in silence before we ask whether anything gets through. */
const PATIENCE = 3000;
/** How long a request waits for a check. */
const CHECK_LIMIT = 5000;
/** How long a check may take where the connection has worked before, or where nobody waits for it. */
const SLOW_LIMIT = 10_000;
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 20_000;

/** A public network may answer every request with its log-in page. */
const isLogInPage = ({ ok, headers }: Response) => ok && /\bhtml\b/i.test(headers.get("content-type") ?? "");

/**
 * Whether the app is online. A device on a train, or in a Wi-Fi that lets nothing through, counts as connected; the
 * app does not, from when its own server can't be reached until it answers again. Any answer will do, also that it
 * has failed. Other people's servers may be as slow as they like.
 */
class AppNetwork implements Network {
  /** Each gives a short answer to anybody. There are several, so that one broken route proves nothing. */
  private addresses: string[] = [];
  private device: NetworkState = { isConnected: true, isExpensive: false };
  private isLost = false;
  private answeredAt = 0;
  private pause = FIRST_PAUSE;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private checking: Promise<boolean> | undefined;
  private stopDevice: (() => void) | undefined;
  private readonly listeners = new Set<(state: NetworkState) => void>();
  /** Requests to the own server that wait for their answer. */
  private readonly waiting = new Set<AbortController>();

  /** Until then, the device alone decides. */
  watch(...addresses: string[]): void {
    this.addresses = addresses;
    lifecycle.subscribe((state) => {
      if (state === "background") clearTimeout(this.timer);
      else if (this.isLost) void this.check();
    });
  }

  readonly getState = async (): Promise<NetworkState> => {
    this.device = await network.getState();
    return this.state;
  };

  readonly subscribe = (listener: (state: NetworkState) => void): (() => void) => {
    this.stopDevice ??= network.subscribe(this.onDeviceChange);
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** `fetch`, which fails soon where nothing gets through. */
  async fetch(url: string, init: RequestInit, controller: AbortController): Promise<Response> {
    const request = { ...init, signal: controller.signal };
    if (this.addresses.length === 0) return fetch(url, request);
    const isOwn = this.addresses.some((address) => url.startsWith(new URL("/", address).href));
    if (isOwn && this.isLost && !(await this.hasRecovered())) throw new Error("The server can't be reached.");
    // A file on its way out may be what keeps the others waiting.
    const isSmall = !init.body || typeof init.body === "string";
    const timer = isSmall ? setTimeout(this.doubt, PATIENCE) : undefined;
    if (isOwn && isSmall) this.waiting.add(controller);
    try {
      const reply = await fetch(url, request);
      if (isOwn && !isLogInPage(reply)) this.noteAnswer();
      else if (isOwn && !(await this.check())) throw new Error("Another server has answered.");
      return reply;
    } catch (failure) {
      // Whoever hears of the failure should know by then whether the app is offline.
      if (!controller.signal.aborted) await this.doubt();
      throw failure;
    } finally {
      clearTimeout(timer);
      this.waiting.delete(controller);
    }
  }

  private get state(): NetworkState {
    return { ...this.device, isConnected: this.device.isConnected && !this.isLost };
  }

  /** Whether a server that was out of reach answers again. */
  async hasRecovered(): Promise<boolean> {
    return this.isLost && this.checkSoon();
  }

  private readonly doubt = async (): Promise<void> => {
    if (Date.now() - this.answeredAt >= PATIENCE) await this.checkSoon();
  };

  /** For whoever waits: a check that takes longer goes on without them. */
  private async checkSoon(): Promise<boolean> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const limit = new Promise<boolean>((resolve) => {
      timer = setTimeout(() => resolve(false), CHECK_LIMIT);
    });
    return Promise.race([this.check(), limit]).finally(() => clearTimeout(timer));
  }

  /** Whoever asks meanwhile gets the same answer. */
  private readonly check = (): Promise<boolean> => {
    this.checking ??= this.ask().finally(() => {
      this.checking = undefined;
    });
    return this.checking;
  };

  private async ask(): Promise<boolean> {
    await this.getState();
    if (!this.device.isConnected) {
      // The device may tell of the change before it is over.
      if (this.isLost) this.askLater();
      return false;
    }
    const askedAt = Date.now();
    const limit = this.answeredAt || this.isLost ? SLOW_LIMIT : CHECK_LIMIT;
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), limit);
    const request = { signal: controller.signal, cache: "no-store" } as const;
    await Promise.all(
      this.addresses.map((address) =>
        fetch(address, request).then(
          (reply) => {
            if (isLogInPage(reply)) return;
            this.noteAnswer();
            controller.abort();
          },
          () => {},
        ),
      ),
    );
    clearTimeout(timer);
    // Another request may have had its answer.
    if (this.answeredAt >= askedAt) return true;
    // A phone that was asleep meanwhile has not really asked.
    if (Date.now() - askedAt > 2 * limit) return this.ask();
    this.lose();
    return false;
  }

  private noteAnswer(): void {
    this.answeredAt = Date.now();
    if (!this.isLost) return;
    this.endLoss();
    this.tell();
  }

  private lose(): void {
    this.askLater();
    if (this.isLost) return;
    this.isLost = true;
    this.tell();
    for (const controller of [...this.waiting]) controller.abort();
  }

  private askLater(): void {
    clearTimeout(this.timer);
    // Nobody looks, and the next request asks anyway.
    if (lifecycle.getState() === "background") return;
    this.timer = setTimeout(this.check, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }

  private endLoss(): void {
    this.isLost = false;
    this.pause = FIRST_PAUSE;
    clearTimeout(this.timer);
  }

  private readonly onDeviceChange = (device: NetworkState): void => {
    this.device = device;
    if (!device.isConnected) this.endLoss();
    // It may be another network than the one that lets nothing through.
    if (this.isLost) void this.check();
    else this.tell();
  };

  private tell(): void {
    for (const listener of [...this.listeners]) listener(this.state);
  }
}

export const appNetwork = new AppNetwork();
