import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { SpeakDelegate } from "./SpeakDelegate";
import { TermSpeaker } from "./TermSpeaker";

export const createTermSpeaker = (
  { rootStore }: Pick<ScreenProps, "rootStore">,
  screenFactory: Pick<ScreenFactory, "createDialogDelegate">,
): TermSpeaker => new TermSpeaker(new SpeakDelegate(rootStore), screenFactory.createDialogDelegate());
