import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { isPlainObject } from '@reduxjs/toolkit';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { lazyComponent } from '@/components/lazyComponent';
import {
  KLNavigationBar,
  type KLNavigationBarProps,
} from '@/components/navigationBar/KLNavigationBar';
import { catchError, errorType } from '@/core/errorReports';
import type { NavigationService } from '@/core/klapp';
import { isYLikeType } from '@/core/products/profiles';
import { toApiError } from '@/core/requests/apiError';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import type { ApiError } from '@/core/types';

const NoResultGuide = lazyComponent(
  () => import('@/components/errors/NoResultGuide'),
  'NoResultGuide',
);

export type StackNavigation = NavigationProp<ParamListBase>;

/** What every routed screen receives beside its route parameters. */
export interface ScreenProps {
  navigation: Omit<StackNavigation, keyof NavigationService> &
    NavigationService & { readonly state: { params?: object } };
  route: { id: string };
}

export interface ContentState<Data> {
  /** True unless the screen's own first state says otherwise. */
  loading?: boolean;
  /** The loaded content, the error it failed with, or a list of such results. */
  data?: Data | ApiError | string;
}

interface ErrorHandleOptions {
  /** Draws the navigation bar over the loading and error pages; true when not given. */
  hasErrorHeader?: boolean;
  currentPage?: string;
}

/** The first failure among the results; a text counts as a source error. */
export const getErrorInfo = (data: unknown): Partial<ApiError> => {
  if (data === undefined || data === null) throw new Error('data不能为空');
  if (typeof data === 'string') return { errorCode: resultCodes.SOURCE_ERROR };
  const results = isPlainObject(data) ? [data] : data;
  if (!Array.isArray(results)) return {};
  return results.find((result) => result?.errorCode) ?? {};
};

interface FallbackProps extends React.ComponentProps<typeof BaseErrorHandle> {
  /** Empty for a part of a screen. */
  routeKey: string;
  bar?: KLNavigationBarProps;
  hasBar: boolean;
}

/** What shows in place of the content. */
const Fallback = ({ routeKey, bar, hasBar, ...page }: FallbackProps) => {
  const person = useAppSelector(getCurrentSctPersonSelector);
  const isGuide =
    routeKey === 'generelation/list' &&
    isCodeIn(resultCodes.FORBIDDEN, page.code) &&
    !!person.detections?.some(isYLikeType);
  return (
    <View style={styles.fill}>
      {(hasBar || isGuide) && bar && <KLNavigationBar {...bar} />}
      {isGuide ? (
        <NoResultGuide routeName={routeKey} currentPerson={person} />
      ) : (
        <BaseErrorHandle {...page} />
      )}
    </View>
  );
};

/**
 * Base of a part of a screen that loads its own content: draw that in `renderContent`, the loading
 * and error pages come by themselves.
 */
export abstract class BaseContent<
  Props extends object = object,
  Data = any,
  State extends object = object,
> extends Component<Props, ContentState<Data> & State> {
  static errorHandleOptions: ErrorHandleOptions = {};

  /** A subclass that declares its own state need not repeat these two. */
  static getDerivedStateFromProps(_props: object, state: object) {
    return 'loading' in state && 'data' in state ? null : { loading: true, data: {}, ...state };
  }

  state = {} as ContentState<Data> & State;

  /** Leaves room for the bar on the loading and error pages. */
  extraInfo = { hasPaddingTop: true };

  /** Loads the content; ends by setting `loading` to false and storing `data`. */
  fetchData?(...args: any[]): void | Promise<void>;

  /** A load that breaks off, on a reply without its data for instance, must not leave the spinner. */
  constructor(props: Props) {
    super(props);
    const load = this.fetchData;
    if (!load) return;
    this.fetchData = async (...args) => {
      try {
        await load.apply(this, args);
      } catch (error) {
        catchError(errorType.pageError, error);
        if (!this.state.loading) return;
        this.setState({ loading: false, data: toApiError(error) } as ContentState<Data> & State);
      }
    };
  }

  /** The bar over the loading and error pages. */
  getNavBarConfig?(): KLNavigationBarProps;

  renderContent(_data: Data): ReactNode {
    return null;
  }

  /** The loading page shows before the request starts. */
  klReload = () => {
    if (this.fetchData) {
      this.setState({ loading: true } as ContentState<Data> & State, () => this.fetchData?.());
    }
  };

  render(): ReactNode {
    const { loading, data } = this.state;
    const { errorCode } = getErrorInfo(data);
    if (!loading && !errorCode) return this.renderContent(data as Data);
    const { route } = this.props as Partial<ScreenProps>;
    const { hasErrorHeader = true, currentPage } = (this.constructor as typeof BaseContent)
      .errorHandleOptions;
    return (
      <Fallback
        loading={loading}
        code={errorCode}
        reload={this.klReload}
        hasPaddingTop={this.extraInfo.hasPaddingTop}
        currentPage={currentPage}
        routeKey={route?.id ?? ''}
        bar={this.getNavBarConfig?.()}
        hasBar={hasErrorHeader}
      />
    );
  }
}

/**
 * Base of every routed screen. One that shows loading and errors itself overrides `render` instead
 * of `renderContent`.
 */
export abstract class BaseScreen<
  Params extends object = object,
  Data = any,
  State extends object = object,
> extends BaseContent<ScreenProps & Params, Data, State> {
  /** The screen has come to the front, for the first time or again. */
  componentDidFocus?(): void;
  componentDidBlur?(): void;

  getNavBarConfig(): KLNavigationBarProps {
    return { left: 'back' };
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
