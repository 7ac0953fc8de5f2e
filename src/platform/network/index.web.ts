/*
 * Answers from the browser's online flag, read anew at each question and each event. The flag
 * tells of some network, not that the internet can be reached.
 */
import type { Network, NetworkState } from "./types";

const getState = (): NetworkState => ({ isConnected: navigator.onLine, isExpensive: false });

export const network = {
  getState: async () => getState(),
  subscribe(listener) {
    const report = () => listener(getState());
    window.addEventListener("online", report);
    window.addEventListener("offline", report);
    return () => {
      window.removeEventListener("online", report);
      window.removeEventListener("offline", report);
    };
  },
} satisfies Network;
