/** A lying phone: a dialog's picture must give way to its text and buttons. */
export const isLowScreen = ({ height }: { height: number }): boolean => height < 480;
