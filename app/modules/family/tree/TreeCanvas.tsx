import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { IconFont } from '@/components/IconFont';
import {
  ACTION_BLUE,
  ARROW_GREY,
  FONT_BLACK,
  FONT_LIGHT_BLACK,
  fonts,
  PURE_WHITE,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { userNameAbbreviation } from '@/core/utils';
import { CIRCLE, type drawTree, type Place } from './layout';

/** What a member at this position is to the user. */
export const relationOf = (position: string, sex?: number) => {
  if (position === 'siblings' && sex !== undefined) return sex === 1 ? '兄弟' : '姐妹';
  if (position === 'children' && sex !== undefined) return sex === 1 ? '儿子' : '女儿';
  return appConstants.appellationCN[position] ?? '';
};

interface NodeProps {
  /** Missing for an empty place. */
  name?: string;
  label: string;
  isMe: boolean;
  /** An empty place can be filled. */
  canAdd?: boolean;
  children?: ReactNode;
}

export const TreeNode = ({ name, label, isMe, canAdd = false, children }: NodeProps) => (
  <>
    <View style={[styles.circle, name === undefined ? styles.empty : isMe && styles.me]}>
      {name === undefined ? (
        canAdd && <IconFont name="ic_20_plus_sign_medium" size={18} color={ARROW_GREY} />
      ) : (
        <Text allowFontScaling={false} style={styles.initials}>
          {userNameAbbreviation(name)}
        </Text>
      )}
    </View>
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, name === undefined && styles.emptyLabel, isMe && fonts.semibold]}
    >
      {label}
    </Text>
    {children}
  </>
);

interface Props {
  tree: ReturnType<typeof drawTree>;
  /** How wide a place may be. */
  pitch: number;
  renderPlace: (place: Place) => ReactNode;
}

/** The lines of a tree, and over them whatever stands at its places. */
export const TreeCanvas = ({ tree, pitch, renderPlace }: Props) => (
  <View style={{ width: tree.width, height: tree.height }}>
    <Svg aria-hidden width={tree.width} height={tree.height} style={StyleSheet.absoluteFill}>
      <Path d={tree.lines} stroke="#c9c9d1" strokeWidth={1} fill="none" />
    </Svg>
    {tree.places.map((place) => (
      <Fragment key={place.position + place.index}>
        <View
          style={[
            styles.place,
            { left: place.x + (CIRCLE - pitch) / 2, top: place.y, width: pitch },
          ]}
        >
          {renderPlace(place)}
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: '#8e8e99',
  },
  me: { backgroundColor: ACTION_BLUE },
  empty: { borderWidth: 1, borderColor: ARROW_GREY, backgroundColor: PURE_WHITE },
  initials: { ...fonts.semibold, fontSize: 16, color: PURE_WHITE },
  label: {
    ...fonts.regular,
    marginTop: 4,
    paddingHorizontal: 2,
    fontSize: 14,
    lineHeight: 20,
    color: FONT_BLACK,
    backgroundColor: PURE_WHITE,
  },
  emptyLabel: { color: FONT_LIGHT_BLACK },
});
