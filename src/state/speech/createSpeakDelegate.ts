import type { RootStores } from "@/core/store/RootStores";
import { VoiceDelegate } from "../settings/VoiceDelegate";
import { SpeakDelegate } from "./SpeakDelegate";

/** Speaks with the voices that the learner has chosen. */
export const createSpeakDelegate = ({
  networkStore,
  setStore,
}: Pick<RootStores, "networkStore" | "setStore">): SpeakDelegate =>
  new SpeakDelegate(networkStore, new VoiceDelegate(setStore));
