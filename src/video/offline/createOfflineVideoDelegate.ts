/*
 * Makes the OfflineVideoDelegate of a screen, with a VideoDownloader on the screen's own bus and
 * stores.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { OfflineVideoDelegate } from "./OfflineVideoDelegate";
import { VideoDownloader } from "./VideoDownloader";

/**
 * Names only the members used here, so a small object will do in place of a whole screen.
 */
interface Screen {
  props: Pick<ScreenProps, "rootStore">;
  eventBus: EventBus;
  screenFactory: Pick<ScreenFactory, "createDialogDelegate">;
}

export function createOfflineVideoDelegate({ props, eventBus, screenFactory }: Screen): OfflineVideoDelegate {
  return new OfflineVideoDelegate(
    new VideoDownloader(eventBus, props.rootStore),
    screenFactory.createDialogDelegate(),
    props.rootStore,
  );
}
