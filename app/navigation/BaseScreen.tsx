import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseErrorHandle } from '@/components/BaseErrorHandle';
import type { NavigationService } from '@/core/klapp';
import type { ApiError } from '@/core/types';

export type StackNavigation = NavigationProp<ParamListBase>;

/** What every routed screen receives beside its route parameters. */
export interface ScreenProps {
  navigation: Omit<StackNavigation, keyof NavigationService> &
    NavigationService & { readonly state: { params?: object } };
  route: { id: string };
}

export interface ScreenState<Data> {
  loading: boolean;
  /** The loaded content, the error it failed with, or a list of such results. */
  data: Data | ApiError | string;
}

/** The first failure among the results; a text counts as a source error. */
export const getErrorInfo = (data: unknown): Partial<ApiError> => {
  if (data === undefined || data === null) throw new Error('data不能为空');
  if (typeof data === 'string') return { errorCode: -1 };
  const results = Array.isArray(data) ? data : [data];
  return results.find((result) => result?.errorCode) ?? {};
};

/**
 * Base of every routed screen. A screen that loads its content draws it in `renderContent` and
 * leaves the loading and error pages to this class; one that shows them itself overrides `render`.
 */
export abstract class BaseScreen<
  Params extends object = object,
  Data = any,
  State extends object = object,
> extends Component<ScreenProps & Params, ScreenState<Data> & State> {
  static errorHandleOptions: { hasErrorHeader?: boolean; currentPage?: string } = {};

  state = { loading: true, data: {} } as ScreenState<Data> & State;

  /** Leaves room for the bar on the loading and error pages. */
  extraInfo = { hasPaddingTop: true };

  /** The screen has come to the front, for the first time or again. */
  componentDidFocus?(): void;
  componentDidBlur?(): void;

  /** Loads the content; ends by setting `loading` to false and storing `data`. */
  fetchData?(): void | Promise<void>;

  renderContent(_data: Data): ReactNode {
    return null;
  }

  klReload = () => {
    if (this.fetchData) {
      this.setState({ loading: true } as ScreenState<Data> & State, () => this.fetchData?.());
    }
  };

  render(): ReactNode {
    const { loading, data } = this.state;
    const { errorCode } = getErrorInfo(data);
    if (!loading && !errorCode) return this.renderContent(data as Data);
    const { currentPage } = (this.constructor as typeof BaseScreen).errorHandleOptions;
    return (
      <View style={styles.fill}>
        <BaseErrorHandle
          loading={loading}
          code={errorCode}
          reload={this.klReload}
          hasPaddingTop={this.extraInfo.hasPaddingTop}
          currentPage={currentPage}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
