import { StyleSheet, View } from 'react-native';
import { HeavyLoad } from '@/components/errors/HeavyLoad';
import { appConstants } from '@/core/constants';
import { getWebUrl } from '@/core/environment';
import { ANCES_TRAIT_PRODUCT_V5 } from '@/core/products/products';
import { stateStore } from '@/core/state/store';
import type { HeaderConfig } from '@/modules/webview/header';
import { WebContainer } from '@/modules/webview/WebContainer';
import { Webview } from '@/modules/webview/Webview';

/** What an ancestry test would tell, for a person who has none. The tab's header lies over it. */
export class SynopsisPageV2 extends WebContainer {
  getHeaderConfig(): HeaderConfig {
    return { left: { type: 'placeholder' }, right: { type: 'placeholder' } };
  }

  renderPage() {
    return (
      <View style={styles.page}>
        <Webview
          {...this.webviewProps}
          uri={`${getWebUrl()}/webview/ltv?commodityId=${ANCES_TRAIT_PRODUCT_V5}&onTab=true`}
          token={stateStore.getState().user.token}
          renderError={() => (
            <HeavyLoad
              type="networkError"
              hasPaddingTop={false}
              onPress={() => this.webview?.reload()}
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight + appConstants.extraHeight },
});
