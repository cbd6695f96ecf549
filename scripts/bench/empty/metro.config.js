module.exports = require('../metro.config.cjs');
