import type { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { VideoRecord } from "@/state/video/VideoRecord";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The featured videos of last time. */
    highLightVideos?: readonly VideoRecord[];
  }
}

/** Until the new ones have come, and without a network, the featured videos are those of last time. */
export function showSavedHighLights(
  state: ObservableGoVideoListState,
  { dataStorage }: Pick<ObservableGlobalVarStore, "dataStorage">,
): void {
  const { highLightVideos = [] } = dataStorage;
  if (highLightVideos.length > 0)
    state.show(highLightVideos.map((video) => convertToObservableGoVideo(video)));
}
