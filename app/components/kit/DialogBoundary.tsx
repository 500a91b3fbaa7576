import { Component, type ReactNode } from "react";
import { showGenericErrorToast } from "@/components/kit/toasts";
import { ErrorType, reportCrash } from "@/utils/crashReporting";

type Props = { onFailed: () => void; children: ReactNode };

/** Closes a dialog that fails to render and reports the error, so that the app stays usable. */
export class DialogBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    reportCrash(error, ErrorType.HANDLED);
    showGenericErrorToast();
    this.props.onFailed();
  }

  override render() {
    return !this.state.hasFailed && this.props.children;
  }
}
