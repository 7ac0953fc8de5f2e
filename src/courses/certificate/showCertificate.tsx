import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { lessonStrings } from "../lessonStrings";
import { CertificatePicture } from "./CertificatePicture";

/** A new certificate is shown at once: its place at the end of the path may be out of sight. */
export function showCertificate(dialogDelegate: DialogDelegate, address: string): void {
  dialogDelegate.showInput({
    title: lessonStrings.certificateHeld,
    mainElem: <CertificatePicture address={address} />,
    closeOnTouchOutside: true,
    buttonList: [
      {
        testID: "CERTIFICATE_DONE_BTN",
        text: strings.Done,
        type: "save",
        onPress: () => dialogDelegate.dismiss(),
      },
    ],
  });
}
