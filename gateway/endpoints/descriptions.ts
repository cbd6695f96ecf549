import type { Family } from '../family';
import { fields } from '../reply';

/** Texts and documents that the service can change without a new app. */
const descriptions: Family = ({ get, post, world }) => {
  const contentOf = (key: string) => {
    const value = world.descriptions.get(key) ?? '';
    return typeof value === 'string' ? value : JSON.stringify(value);
  };

  get(
    '/v1/description_config_data/description_configs/_single_filter_by_key',
    ({ query }) => {
      const { key } = fields(query, { key: 'string' });
      return { key, content: contentOf(key) };
    },
    { open: true },
  );

  /** Explanations of terms bring their own content, all other documents are the content. */
  post(
    '/v1/description_config_data/description_configs/_filter_by_keys',
    ({ body }) => {
      const { keys } = fields(body, { keys: 'list' });
      const list = keys.flatMap((key: string) => {
        const value = world.descriptions.get(key);
        return value && typeof value === 'object'
          ? [{ key, content: contentOf(key), ...value }]
          : [];
      });
      return { list };
    },
    { open: true },
  );
};

export default descriptions;
