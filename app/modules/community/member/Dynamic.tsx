import { StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { TabPages } from '@/components/TabPages';
import { PURE_WHITE } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { textParam } from '@/core/routeParams';
import { CommentList } from './CommentList';
import { TopicList } from './TopicList';

/** What a member has written in the community. */
export const Dynamic = ({ userId }: { userId?: unknown }) => {
  const id = textParam(userId) ?? '';
  return (
    <View style={styles.page}>
      <KLNavigationBar left="back" middle="社区动态" right="placeholder" hasBottomBorder={false} />
      <TabPages
        lazy
        tabList={[
          { key: 'topic', title: '发帖', component: <TopicList userId={id} /> },
          { key: 'comment', title: '评论', component: <CommentList userId={id} /> },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
});
