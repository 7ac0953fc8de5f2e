import { Image } from "expo-image";
import { getCachedSound } from "@/state/speech/getCachedSound";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

async function loadPicture(address: string): Promise<void> {
  if (!(await Image.prefetch(address, "disk"))) throw new Error("A picture could not be loaded.");
}

export function createLessonDownloadDelegate(
  { eventBusFactory, rootStore }: Pick<ScreenProps, "eventBusFactory" | "rootStore">,
  dialogDelegate: DialogDelegate,
): LessonDownloadDelegate {
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = eventBusFactory.createBus();
  return new LessonDownloadDelegate(eventBus, rootStore, dialogDelegate, new LessonDetailDelegate(eventBus), {
    loadSound: getCachedSound,
    loadPicture,
  });
}
