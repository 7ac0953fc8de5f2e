import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { SpeakDelegate } from "./SpeakDelegate";
import { TermSpeaker } from "./TermSpeaker";

export const createTermSpeaker = ({
  rootStore,
  dialogDelegate,
}: Pick<ScreenTools, "rootStore" | "dialogDelegate">): TermSpeaker =>
  new TermSpeaker(new SpeakDelegate(rootStore), dialogDelegate);
