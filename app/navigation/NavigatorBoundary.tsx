import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { catchError, errorType } from '@/core/errorReports';

/** A failure that comes back within this time would come back for ever. */
const RELAPSE = 2000;

interface State {
  shows: 'content' | 'nothing' | 'error';
}

/**
 * Catches what no screen's own boundary can: errors of the navigators, and of effects that clean up
 * after a screen that has already gone. Builds its navigator anew, which keeps its routes; if that
 * doesn't help, an error page offers a fresh start.
 */
export class NavigatorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { shows: 'content' };
  private lastFailure = Number.NEGATIVE_INFINITY;
  private isRelapse = false;

  static getDerivedStateFromError = (): State => ({ shows: 'nothing' });

  componentDidCatch(error: Error) {
    catchError(errorType.pageError, error);
  }

  /**
   * Draws again in the same turn: a moment later the navigators have forgotten their routes. Other
   * screens that were taken down may fail in the same way, which is no new failure.
   */
  componentDidUpdate(_props: object, { shows }: State) {
    if (this.state.shows !== 'nothing') return;
    if (shows === 'content') {
      const now = performance.now();
      this.isRelapse = now - this.lastFailure < RELAPSE;
      this.lastFailure = now;
    }
    this.setState({ shows: this.isRelapse ? 'error' : 'content' });
  }

  private startAfresh = () => this.setState({ shows: 'content' });

  render() {
    const { shows } = this.state;
    if (shows === 'content') return this.props.children;
    if (shows === 'nothing') return null;
    return (
      <View style={styles.page}>
        <BaseErrorHandle code="UNEXPECTED_ERROR" reload={this.startAfresh} hasPaddingTop />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
