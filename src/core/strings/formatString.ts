/** Fills "{0}", "{1}", ... with the values in order; a placeholder without a value stays as it is. */
export const formatString = (text: string, ...values: (string | number)[]): string =>
  text.replace(/\{(\d+)\}/g, (placeholder, index) => String(values[Number(index)] ?? placeholder));
