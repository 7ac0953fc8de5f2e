/*
 * Offers three sources for a picture and ends each in the same callback, setAvatar, with an
 * address. The two web searches hand the callback to a light box. A photo of the learner's own is
 * measured first and then uploaded, and the address that the upload returns is passed on. The
 * callback is not called when the learner backs out, the photo is too large or the upload fails.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { pickSquarePhoto } from "@/ui-framework/utils/pickSquarePhoto";
import { termStrings } from "../termStrings";

type SetAvatar = (address: string) => void;

/** Lets the learner give a term or a definition a picture: from the web or from their photos. */
export class TermPictureDelegate {
  /**
   * One instance serves the waiting, failure and size dialogs, so that the upload can dismiss what
   * it has shown.
   */
  private readonly requestDialogs: RequestDialogs;

  constructor(
    private readonly screen: Pick<
      ScreenTools,
      "eventBus" | "rootStore" | "navigatorDelegate" | "dialogDelegate"
    >,
  ) {
    this.requestDialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /** `id` names what the picture is for: an upload takes the place of the one before. */
  choose(term: string, id: string, setAvatar: SetAvatar): void {
    const { navigatorDelegate } = this.screen;
    navigatorDelegate.showActionMenu({
      title: strings.Image,
      items: [
        {
          testID: "GIPHY_BTN",
          text: strings.ChooseFromGiphy,
          icon: "film",
          onPress: () => this.search(term, "giphy", setAvatar),
        },
        {
          testID: "INTERNET_BTN",
          text: strings.ChooseFromInternet,
          icon: "globe",
          onPress: () => this.search(term, "internet", setAvatar),
        },
        {
          testID: "LIBRARY_BTN",
          text: strings.ChooseFromYourLibrary,
          icon: "image",
          onPress: () => void this.choosePhoto(id, setAvatar),
        },
      ],
    });
  }

  search(term: string, type: "giphy" | "internet", setAvatar: SetAvatar): void {
    this.screen.navigatorDelegate.showLightBox(ScreenName.SELECT_IMAGE_POPUP, { term, type, setAvatar });
  }

  async choosePhoto(id: string, setAvatar: SetAvatar): Promise<void> {
    try {
      const photo = await pickSquarePhoto();
      // No photo means that nothing was picked, which is not a failure.
      if (!photo) return;
      const size = await files.getSize(photo.path);
      const limit = baseConstants.imageUpload.MAX_SIZE_IMAGE;
      // The limit counts thousands: if it were 500, a size of 500000 would pass and 500001 would
      // be refused. The upload isn't awaited and deals with a failed request itself, so the catch
      // below is for picking and measuring.
      if (size > limit * 1000) this.sayTooLarge(size, limit);
      else this.upload(photo, id, setAvatar);
    } catch (failure) {
      reportFailure(failure, "photo of a term");
    }
  }

  private sayTooLarge(size: number, limit: number): void {
    // The size is rounded to thousands to match the limit: 1234567 is shown as 1235.
    this.requestDialogs.showEnd((dialogs) =>
      dialogs.show({
        title: formatString(termStrings.imageTooLarge, Math.round(size / 1000)),
        message: formatString(termStrings.imageLimit, limit),
        showCloseButton: true,
        closeOnTouchOutside: true,
      }),
    );
  }

  private async upload(
    { path, mime }: { path: string; mime: string },
    id: string,
    setAvatar: SetAvatar,
  ): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    // The same user and id give the same name, for example "u1_t1", which is how a later upload
    // replaces the earlier one.
    const filename = `${rootStore.userStore.currentUser?.userId}_${id}`;
    let url: string;
    try {
      // The waiting dialog appears with the first report of progress, not before.
      ({ url } = await eventBus.request(
        ActionType.IMAGE__UPLOAD_IMAGE,
        { sourceURL: path, path, mime, filename },
        { onProgress: () => this.requestDialogs.showWaiting(termStrings.saving) },
      ));
    } catch (caught) {
      this.requestDialogs.showFailure(toFailure(caught));
      return;
    }
    // Stands outside the try, so an error thrown by setAvatar is not shown as a failed upload.
    this.requestDialogs.dismiss();
    setAvatar(url);
  }
}
