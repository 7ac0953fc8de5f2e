import { Platform } from "@/core/config/Platform";
import { ScreenFunc } from "@/core/screen/ScreenFunc";
import type { PopupRequest } from "./PopupRequest";

const CARD_HEIGHT = 257;
const MARGIN = 145;

/** The card stands below the tapped line, or above it where the window has no room. */
export function placePopup(request: PopupRequest): PopupRequest {
  const { top, charHeight, uncovered } = request;
  // The card finds its own place beside those.
  if (uncovered) return request;
  if (top + CARD_HEIGHT <= ScreenFunc().height - MARGIN) return { ...request, top: Math.max(top, 0) };
  const lines = Platform.isIos ? 4 : 1;
  return { ...request, top: Math.max(top - CARD_HEIGHT - lines * charHeight, 0) };
}
