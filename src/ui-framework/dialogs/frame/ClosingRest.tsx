import { reaction } from "mobx";
import { useEffect, useState } from "react";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { TouchRest } from "../../controls/TouchRest";

/** As long as the second touch of a double tap may take. Who goes on with the screen below needs longer. */
const REST = 300;

/** Lies over the screens for a moment once a light box has gone: two taps on "Cancel" are not meant for them. */
export function ClosingRest() {
  const [closings, setClosings] = useState(0);
  useEffect(
    () =>
      reaction(
        () => ServiceRegistry.services.observableLightBox.mountedIds.size,
        (now, before) => {
          if (now < before) setClosings((count) => count + 1);
        },
      ),
    [],
  );
  return closings > 0 ? <TouchRest key={closings} duration={REST} /> : null;
}
