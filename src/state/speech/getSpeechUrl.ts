import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { buildWebSpeechUrl } from "./buildWebSpeechUrl";

/** The address at which an English text can be heard right now, if there is one. */
export function getSpeechUrl(text: string): string | undefined {
  const said = text.trim().toLowerCase();
  const { isConnected } = ServiceRegistry.services.rootStore.networkStore;
  return said && isConnected ? buildWebSpeechUrl(said) : undefined;
}
