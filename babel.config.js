/** The preset refuses `declare` on class fields: they say a type and make no field. */
const dropDeclaredFields = () => ({
  visitor: {
    Class(path) {
      for (const member of path.get('body.body')) if (member.node.declare) member.remove();
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [dropDeclaredFields] };
};
