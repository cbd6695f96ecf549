import type { ComponentProps } from 'react';
import { Avatar } from '../Avatar';
import { Sample, Samples } from './Samples';

const gradient = 'avatar:///v1?start_color=rgb(61, 90, 254)&end_color=rgb(255, 82, 82)';

const samples: [string, ComponentProps<typeof Avatar>][] = [
  ...(['xxs', 'xs', 'sm', 'md', 'lg', 'xlg', 'xxlg'] as const).map(
    (size): [string, ComponentProps<typeof Avatar>] => [
      size,
      { size, name: '林海藻', hasRedDot: true },
    ],
  ),
  ['40', { size: 40, name: 'John Smith' }],
  ['无姓名', { size: 'xlg' }],
  ['渐变', { size: 'xlg', imgUri: gradient }],
  ['已屏蔽', { size: 'xlg', name: '海藻', isShield: true }],
  ['审核中', { size: 'xxlg', name: '海藻', isAuditing: true }],
];

export const Avatars = () => (
  <Samples>
    {samples.map(([name, properties]) => (
      <Sample key={name} name={name}>
        <Avatar {...properties} />
      </Sample>
    ))}
  </Samples>
);
