// The tests of the platform, which knows no other room, wait with it too.
export { until } from "@/platform/testing/until";
