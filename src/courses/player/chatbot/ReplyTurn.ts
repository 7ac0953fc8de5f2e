import type { MultiModel } from "../multi/createMultiModel";
import type { ChatTurn } from "./ChatTurn";

/** A turn that is answered by choosing a reply. */
export interface ReplyTurn extends ChatTurn {
  replies: MultiModel;
}
