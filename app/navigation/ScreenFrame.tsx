import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import { Component, type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { catchError, errorType } from '@/core/errorReports';
import { KeyboardRoom } from '@/platform/keyboardRoom';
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

/** How long a screen that comes back takes no touches: while it slides in. */
const SETTLING = 300;

/**
 * Only the screen in front sets the status bar and takes touches: the others stay mounted. The
 * second tap of a hasty pair must neither open something twice nor hit the screen that comes back.
 */
const Foreground = ({ navigation, route, children }: RouteElement & { children: ReactNode }) => {
  const isFocused = useIsFocused();
  const [isSettled, setIsSettled] = useState(true);
  const statusBar = router[route.name]?.statusBar;

  useEffect(() => {
    if (isFocused === isSettled) return;
    const timer = setTimeout(() => setIsSettled(isFocused), isFocused ? SETTLING : 0);
    return () => clearTimeout(timer);
  }, [isFocused, isSettled]);

  return (
    <View
      // Asked at the touch itself, which may come before the screen is drawn again.
      onStartShouldSetResponderCapture={() => !navigation.isFocused() || !isSettled}
      style={[styles.screen, !(isFocused && isSettled) && styles.untouchable]}
    >
      {isFocused && (
        <StatusBar
          hidden={Platform.OS === 'ios' && statusBar === 'hidden'}
          barStyle={statusBar ? 'light-content' : 'dark-content'}
        />
      )}
      <KeyboardRoom isActive={isFocused}>{children}</KeyboardRoom>
    </View>
  );
};

/** Bad data costs one screen, never the app; "重新加载" builds the screen anew. */
class ScreenErrorBoundary extends Component<{ children: ReactNode }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: Error) {
    catchError(errorType.pageError, error);
    tracker(trackTopics.ERROR_CATCH);
  }

  handleRetry = () => this.setState({ hasError: false });

  render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.screen}>
        {navigator.getCurrentRouteStack().length > 1 && (
          <KLNavigationBar left="back" hasBottomBorder={false} />
        )}
        <BaseErrorHandle code="UNEXPECTED_ERROR" reload={this.handleRetry} hasPaddingTop />
      </View>
    );
  }
}

interface FrameProps extends RouteElement {
  screen: ComponentType<any>;
}

const record = ({ navigation, route }: RouteElement) => {
  const { routes = [] } = navigation.getState() ?? {};
  recordRoute(
    route.name,
    routes.map(({ key, name, params }) => ({ key, routeName: name, params })),
  );
};

/**
 * One life of a screen: hands it the route parameters as properties, tells it when it comes to the
 * front and goes, and reports its page views.
 */
class MountedScreen extends Component<FrameProps> {
  private routeKey = this.props.route.name;
  private pageView = new PageView(this.routeKey);
  private navigation = Object.defineProperty({ ...this.props.navigation, ...navigator }, 'state', {
    get: () => this.props.route,
  }) as unknown as ScreenProps['navigation'];
  private routeProp = { id: this.routeKey };
  private subscriptions: (() => void)[] = [];
  private screen: FocusHooks | null = null;
  private inFront = false;

  /** Runs after the screen's own. */
  componentDidMount() {
    const { navigation } = this.props;
    this.subscriptions = [
      navigation.addListener('focus', this.focus),
      navigation.addListener('blur', this.blur),
      this.pageView.endOnRequest(),
    ];
    if (navigation.isFocused()) this.focus();
  }

  /** Runs before the screen's own. */
  componentWillUnmount() {
    this.inFront = false;
    this.pageView.end();
    for (const unsubscribe of this.subscriptions) unsubscribe();
  }

  private focus = () => {
    if (this.inFront) return;
    this.inFront = true;
    markFocus(this.routeKey);
    record(this.props);
    this.screen?.componentDidFocus?.();
    this.pageView.begin(this.props.route.params);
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
    this.screen = screen;
    if (this.inFront) screen?.componentDidFocus?.();
  };

  render() {
    const { screen: Screen, route } = this.props;
    return (
      <View style={styles.screen} testID={`screen:${this.routeKey}`}>
        <Screen
          {...route.params}
          ref={this.attach}
          navigation={this.navigation}
          route={this.routeProp}
        />
      </View>
    );
  }
}

/** Stands around every routed screen: status bar, error page, tab bar. */
export class ScreenFrame extends Component<FrameProps> {
  static contextType = TabContext;
  declare context: string | undefined;

  constructor(props: FrameProps) {
    super(props);
    // The screen's first requests already name it; one that is built below another does not count.
    if (props.navigation.isFocused()) record(props);
  }

  private hasTabBar() {
    const { navigation, route } = this.props;
    const tab = tabStack.find(({ name }) => name === this.context);
    const first = navigation.getState()?.routes[0];
    return !!tab && (first?.key === route.key || route.name === tab.initialRouteName);
  }

  render() {
    const { navigation, route } = this.props;
    return (
      <View style={styles.screen}>
        <Foreground navigation={navigation} route={route}>
          <ScreenErrorBoundary>
            <MountedScreen {...this.props} />
          </ScreenErrorBoundary>
        </Foreground>
        {this.hasTabBar() && <TabBar />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  untouchable: { pointerEvents: 'box-only' },
});
