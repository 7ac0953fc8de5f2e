import { ScreenSize } from "./ScreenSize";

type Sizes = Readonly<Record<`res${number}`, number>>;

/** Gives `res16` as 16 points on this device, for every number and always for the window as it is now. */
const createSizes = (scale: (size: number) => number): Sizes =>
  new Proxy({} as Sizes, {
    get: (_, name) => {
      const size = /^res(\d+)$/.exec(String(name))?.[1];
      return size === undefined ? undefined : scale(Number(size));
    },
  });

/** Part of `appTheme`. */
export const common = {
  width: createSizes(ScreenSize.responsiveWidth),
  height: createSizes(ScreenSize.responsiveHeight),
  font: createSizes(ScreenSize.responsiveFontSize),
};
