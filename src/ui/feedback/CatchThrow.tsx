import { useApolloClient } from '@apollo/client/react';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportCrash } from '@/core/telemetry/useCrashlytics';
import { Col } from '@/ui/layout/Col';
import { ErrorAlert } from './ErrorAlert';

type Props = {
  /** What is drawn in place of children that threw, around the alert that tells of it. */
  fallback: (alert: ReactNode) => ReactNode;
  children: ReactNode;
};

/** Keeps a throw while drawing from taking the whole app away. React lets only a class do so. */
export class CatchThrow extends Component<Props, { thrown: boolean }> {
  override state = { thrown: false };

  static getDerivedStateFromError = () => ({ thrown: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reportCrash(error, componentStack);
  }

  override render() {
    const { fallback, children } = this.props;
    if (!this.state.thrown) return children;
    return fallback(<ThrowAlert redraw={() => this.setState({ thrown: false })} />);
  }
}

function ThrowAlert({ redraw }: { redraw: () => void }) {
  const client = useApolloClient();

  function retry() {
    // Mostly an answer was at fault, and the cache would hand it out again.
    client.cache.evict({ id: 'ROOT_QUERY' });
    redraw();
  }

  return (
    <Col testID="caught-throw" alignItems="center">
      <ErrorAlert error="Something went wrong." onRetry={retry} />
    </Col>
  );
}
