import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { Network, NetworkState } from "./types";

// The library would ask a server of its own, again and again, whether the internet is there.
NetInfo.configure({ reachabilityShouldRun: () => false });

const toState = ({ isConnected, details }: NetInfoState): NetworkState => ({
  // Not yet known is taken for connected: a request then finds out.
  isConnected: isConnected !== false,
  isExpensive: details?.isConnectionExpensive ?? false,
});

export const network = {
  getState: async () => toState(await NetInfo.fetch()),
  subscribe(listener) {
    let last: NetworkState | undefined;
    // The library also reports the present state, and changes of signal strength.
    return NetInfo.addEventListener((info) => {
      const state = toState(info);
      const isChange =
        last && (last.isConnected !== state.isConnected || last.isExpensive !== state.isExpensive);
      last = state;
      if (isChange) listener(state);
    });
  },
} satisfies Network;
