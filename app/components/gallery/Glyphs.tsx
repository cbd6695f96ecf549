import { IconFont } from '../IconFont';
import { glyphs as first } from '../icons/first.generated';
import { glyphs } from '../icons/glyphs.generated';
import { Sample, Samples } from './Samples';

export const Glyphs = () => (
  <Samples>
    {Object.keys({ ...first, ...glyphs }).map((name) => (
      <Sample key={name} name={name}>
        <IconFont name={name} size={14} />
        <IconFont name={name} size={20} />
        <IconFont name={name} size={29} />
      </Sample>
    ))}
  </Samples>
);
