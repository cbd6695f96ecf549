import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import {
  ACTION_BLUE,
  FONT_LIGHT_BLACK,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { navigator } from '@/navigation/navigator';
import { EditPage } from './EditPage';
import { toLines, toParagraphs } from './storyText';

const LONGEST = 1000;
const title = '近代家族故事';

const placeholder = [
  '记录你近300年的家族故事，这些故事将展示给你的基因关系，使你收到回复的概率提高两倍。',
  '比如：',
  '“我们家是湖广填四川的，本来在湖北……”',
  '“祖上在康熙年间当过苏州知府……”',
  '“我外公长得很像蒙古人！”',
  '“我居然有10%的韩国血统！”',
  '......',
].join('\n');

/** What a family tells about itself, for its gene relatives to read. */
export const AncestorStoryDetail = ({ personId }: { personId: string }) => {
  const [story] = useState(() => getPersonInfoSelector({ personId }).basic?.ancestryStory ?? '');
  const [text, setText] = useState(() => toLines(story));
  const [isEditor, setIsEditor] = useState(!text);

  if (!isEditor) {
    return (
      <View style={styles.page}>
        <KLNavigationBar
          left={{ type: 'textButton', params: { text: '取消', onPress: navigator.pop } }}
          middle={title}
          right={{
            type: 'textButton',
            params: { text: '编辑', isBold: true, onPress: () => setIsEditor(true) },
          }}
        />
        <ScrollView contentContainerStyle={styles.story}>
          <HtmlText html={story} style={textStyles.body} />
        </ScrollView>
      </View>
    );
  }

  return (
    <EditPage
      title={title}
      personId={personId}
      fields={{ ancestryStory: toParagraphs(text) }}
      isSubmit
      hasChanges={text !== toLines(story)}
      check={async () => {
        const isShort = text.trim().length <= LONGEST;
        if (!isShort) {
          alertService.alert('', '输入内容过长，不能超过 1000 字', [{ text: '知道了' }]);
        }
        return isShort;
      }}
      savedText="提交成功"
    >
      <TextInput
        autoFocus
        multiline
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        accessibilityLabel={title}
        placeholderTextColor={FONT_LIGHT_BLACK}
        selectionColor={ACTION_BLUE}
        style={styles.input}
      />
    </EditPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  story: { paddingHorizontal: spacing.lg, paddingVertical: spacing.md },
  input: {
    ...textStyles.body,
    // As much as the keyboard leaves.
    flex: 1,
    minHeight: 120,
    maxHeight: 360,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
  },
});
