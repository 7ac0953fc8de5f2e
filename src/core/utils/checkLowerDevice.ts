import { device } from "@/platform/device";

/** Phones that are sold with 2 GB report somewhat less, those with 3 GB clearly more. */
const LOW_MEMORY = 2 * 1024 ** 3;

/** Whether the device is too weak for long texts of which every word can be tapped. One that doesn't tell is not. */
export function checkLowerDevice(): boolean {
  const { memory = 0 } = device;
  return memory > 0 && memory <= LOW_MEMORY;
}
