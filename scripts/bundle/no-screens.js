// The navigators do without it then.
module.exports = null;
