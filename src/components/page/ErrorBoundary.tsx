import { ErrorMonitoring } from '@/core/errorMonitoring';
import { forgetReads } from '@/queries/invalidate';
import { useNavigation, useRoute } from '@react-navigation/native';
import { Component, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Box } from '../primitives/Box';
import { FailedRead } from './FailedRead';

interface ErrorBoundaryProps {
  /** Rendered in place of the children after an error; `retry` renders the children again. */
  renderFailure: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/**
 * Catches and reports errors that its children throw while they render. Without a boundary, React unmounts the whole
 * app.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error) {
    ErrorMonitoring.exception(error);
  }

  render() {
    const { renderFailure, children } = this.props;
    return this.state.hasFailed ? renderFailure(() => this.setState({ hasFailed: false })) : children;
  }
}

/** Replaces a screen that fails to render by an error message, with a retry and the way back. */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  return <ErrorBoundary renderFailure={(retry) => <FailedScreen retry={retry} />}>{children}</ErrorBoundary>;
}

function FailedScreen({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const [failedParams] = useState(params);
  const renderAgain = useEffectEvent(retry);
  // Try again when a link opens another record on the failed screen.
  useEffect(() => {
    if (params !== failedParams) renderAgain();
  }, [params, failedParams]);

  const refetch = async () => {
    await forgetReads();
    retry();
  };
  return (
    <Box flex={1} justifyContent="center" padding="m" backgroundColor="background">
      <FailedRead size="screen" refetch={refetch} showGoBackButton={navigation.canGoBack()} />
    </Box>
  );
}
