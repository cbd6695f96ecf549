import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import { Component, type ComponentType, type ErrorInfo, Suspense } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { BaseErrorHandle } from '@/components/BaseErrorHandle';
import { catchError, errorType } from '@/core/errorReports';
import type { ScreenProps, StackNavigation } from './BaseScreen';
import { navigator } from './navigator';
import { markBlur, markFocus, PageView, recordRoute } from './pageViews';
import { router, tabStack } from './routes';
import { TabBar, TabContext } from './TabBar';
import { tracker, trackTopics } from './tracker';

export interface RouteElement {
  navigation: StackNavigation;
  route: RouteProp<ParamListBase>;
}

interface FocusHooks {
  componentDidFocus?(): void;
  componentDidBlur?(): void;
}

/** Only the screen in front sets the bar: those below and in other tabs stay mounted. */
function RouteStatusBar({ routeKey }: { routeKey: string }) {
  const style = router[routeKey]?.statusBar;
  return useIsFocused() ? (
    <StatusBar
      hidden={Platform.OS === 'ios' && style === 'hidden'}
      barStyle={style ? 'light-content' : 'dark-content'}
    />
  ) : null;
}

/** Bad data costs one screen, never the app; "重新加载" builds the screen anew. */
class ScreenErrorBoundary extends Component<{ children: React.ReactNode }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    catchError(errorType.pageError, error);
    tracker(trackTopics.ERROR_CATCH, { error, errorInfo });
  }

  handleRetry = () => this.setState({ hasError: false });

  render() {
    return this.state.hasError ? (
      <BaseErrorHandle code="UNEXPECTED_ERROR" reload={this.handleRetry} hasPaddingTop />
    ) : (
      this.props.children
    );
  }
}

/**
 * Stands around every routed screen: keeps the shell informed of which screen is in front, sets
 * the status bar, reports the page views and hands the route parameters on as properties.
 */
export class ScreenFrame extends Component<RouteElement & { screen: ComponentType<any> }> {
  static contextType = TabContext;
  declare context: string | undefined;

  private routeKey = this.props.route.name;
  private pageView = new PageView(this.routeKey);
  private navigation = Object.defineProperty({ ...this.props.navigation, ...navigator }, 'state', {
    get: () => this.props.route,
  }) as unknown as ScreenProps['navigation'];
  private routeProp = { id: this.routeKey };
  private subscriptions: (() => void)[] = [];
  private screen: FocusHooks | null = null;
  private inFront = false;

  constructor(props: RouteElement & { screen: ComponentType<any> }) {
    super(props);
    this.record();
  }

  componentDidMount() {
    const { navigation } = this.props;
    this.subscriptions = [
      navigation.addListener('focus', this.focus),
      navigation.addListener('blur', this.blur),
    ];
    if (navigation.isFocused()) this.focus();
  }

  componentWillUnmount() {
    this.pageView.close();
    for (const unsubscribe of this.subscriptions) unsubscribe();
  }

  private record() {
    const { routes = [] } = this.props.navigation.getState() ?? {};
    recordRoute(
      this.routeKey,
      routes.map(({ key, name, params }) => ({ key, routeName: name, params })),
    );
  }

  private focus = () => {
    if (this.inFront) return;
    this.inFront = true;
    markFocus(this.routeKey);
    this.record();
    this.screen?.componentDidFocus?.();
    this.pageView.focus(this.props.route.params);
  };

  private blur = () => {
    if (!this.inFront) return;
    this.inFront = false;
    markBlur(this.routeKey);
    this.screen?.componentDidBlur?.();
    this.pageView.end();
  };

  /** A screen whose code arrives after the focus still learns of it. */
  private attach = (screen: FocusHooks | null) => {
    const isNew = screen !== null && screen !== this.screen;
    this.screen = screen;
    if (isNew && this.inFront) screen.componentDidFocus?.();
  };

  private hasTabBar() {
    const tab = tabStack.find(({ name }) => name === this.context);
    const first = this.props.navigation.getState()?.routes[0];
    return !!tab && (first?.key === this.props.route.key || this.routeKey === tab.initialRouteName);
  }

  render() {
    const { screen: Screen, route } = this.props;
    return (
      <View style={styles.screen}>
        <RouteStatusBar routeKey={this.routeKey} />
        <ScreenErrorBoundary>
          <Suspense fallback={<View style={styles.screen} />}>
            <View style={styles.screen} testID={`screen:${this.routeKey}`}>
              <Screen
                {...route.params}
                ref={this.attach}
                navigation={this.navigation}
                route={this.routeProp}
              />
            </View>
          </Suspense>
        </ScreenErrorBoundary>
        {this.hasTabBar() && <TabBar />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
