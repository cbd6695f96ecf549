/** The preset refuses `declare` on class fields: they say a type and make no field. */
const dropDeclaredFields = () => ({
  visitor: {
    Class(path) {
      for (const member of path.get('body.body')) if (member.node.declare) member.remove();
    },
  },
});

/** Node runs no `import()` inside Jest. */
const requireLazily = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const [file] = path.node.arguments;
        if (path.node.callee.type === 'Import') path.replaceWith(load({ FILE: file }));
      },
    },
  };
};

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [dropDeclaredFields, ...(isTest ? [requireLazily] : [])],
  };
};
