import { network } from "@/platform/network";
import type { Network, NetworkState } from "@/platform/network/types";

/** How long a request waits in silence before we ask whether anything gets through. */
const PATIENCE = 3000;
const CHECK_LIMIT = 5000;
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 15_000;

/**
 * Whether the app is online. A device on a train, or in a Wi-Fi that lets nothing through, counts as connected; the
 * app does not, from when its own server can't be reached until it answers again. Any answer will do, also that it
 * has failed. Other people's servers may be as slow as they like.
 */
class AppNetwork implements Network {
  /** Gives a short answer to anybody. */
  private address = "";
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
  watch(address: string): void {
    this.address = address;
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
    if (!this.address) return fetch(url, request);
    const isOwn = url.startsWith(new URL("/", this.address).href);
    if (isOwn && this.isLost && !(await this.check())) throw new Error("The server can't be reached.");
    // A file on its way out may be what keeps the others waiting.
    const isSmall = !init.body || typeof init.body === "string";
    const timer = isSmall ? setTimeout(this.doubt, PATIENCE) : undefined;
    if (isOwn && isSmall) this.waiting.add(controller);
    try {
      const reply = await fetch(url, request);
      if (isOwn) this.noteAnswer();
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
  readonly hasRecovered = async (): Promise<boolean> => this.isLost && this.check();

  private readonly doubt = async (): Promise<void> => {
    if (Date.now() - this.answeredAt >= PATIENCE) await this.check();
  };

  /** Whoever asks meanwhile gets the same answer. */
  private readonly check = (): Promise<boolean> => {
    this.checking ??= this.ask().finally(() => {
      this.checking = undefined;
    });
    return this.checking;
  };

  private async ask(): Promise<boolean> {
    await this.getState();
    if (!this.device.isConnected) return false;
    const askedAt = Date.now();
    const controller = new AbortController();
    const limit = setTimeout(() => controller.abort(), CHECK_LIMIT);
    const hasAnswered = await fetch(this.address, { signal: controller.signal, cache: "no-store" }).then(
      () => true,
      () => this.answeredAt >= askedAt,
    );
    clearTimeout(limit);
    // A phone that was asleep meanwhile has not really asked.
    if (!hasAnswered && Date.now() - askedAt > 2 * CHECK_LIMIT) return this.ask();
    if (hasAnswered) this.noteAnswer();
    else this.lose();
    return hasAnswered;
  }

  private noteAnswer(): void {
    this.answeredAt = Date.now();
    if (!this.isLost) return;
    this.endLoss();
    this.tell();
  }

  private lose(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.check, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
    if (this.isLost) return;
    this.isLost = true;
    this.tell();
    for (const controller of [...this.waiting]) controller.abort();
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
