import dayjs from "dayjs";

/** Whether a stored time lies at least one calendar day back, by the device's clock. */
export const isEarlierDay = (time: string | undefined): boolean =>
  time !== undefined && dayjs(time).isBefore(dayjs(), "day");
