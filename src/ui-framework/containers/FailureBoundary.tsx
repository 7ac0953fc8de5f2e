import { Component, type ReactNode } from "react";
import { reportFailure } from "@/core/utils/reportFailure";

interface Props {
  /** Of what it guards, for the report. */
  name: string;
  /** What stands in the place of the children after a failure. Left out where nobody would miss them. */
  fallback?(retry: () => void): ReactNode;
  onFailure?(): void;
  /** When it changes, the children get another try. */
  subject?: unknown;
  children: ReactNode;
}

/** Keeps a view that cannot be drawn from taking all others with it. */
export class FailureBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    reportFailure(error, this.props.name);
    this.props.onFailure?.();
  }

  override componentDidUpdate(before: Props, { hasFailed }: { hasFailed: boolean }): void {
    if (hasFailed && before.subject !== this.props.subject) this.retry();
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children;
  }

  private readonly retry = (): void => this.setState({ hasFailed: false });
}
