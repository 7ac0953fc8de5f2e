import { reportFailure } from "@/core/utils/reportFailure";
import { type PickedPhoto, photos } from "@/platform/photos";
import { delegateStrings } from "../delegates/delegateStrings";
import { showSnackBar } from "../messages/messages";

/** Nothing when the learner chose nothing, or a file that is no picture, which they are told. */
export async function pickSquarePhoto(): Promise<PickedPhoto | undefined> {
  try {
    return await photos.pickSquare();
  } catch (failure) {
    reportFailure(failure, "Choosing a photo");
    showSnackBar({ text: delegateStrings.noPicture });
    return undefined;
  }
}
