// Refuses code that leads people to another page after a wait: by then they may be somewhere else.
const MOVES =
  /^(navigate|navigateWithDeeplink|navigateWithoutBackAction|back|push|pushForce|pushWithDeeplink|replace|goBack|pop|popTo|popToTop|reset|dispatch|jumpTo)$/;
const CLOSERS = /^(closeRoutes|closeStackOf)$/;
const LATER = /^(then|catch|finally)$/;

const isMove = ({ type, name, object, property }) =>
  type === 'Identifier'
    ? CLOSERS.test(name)
    : type === 'MemberExpression' &&
      /^(NavigationService|navigation)$/.test(object.name) &&
      MOVES.test(property.name);

const runsLater = ({ parent }) =>
  parent.type === 'CallExpression' && LATER.test(parent.callee.property?.name);

module.exports = {
  meta: {
    type: 'problem',
    messages: {
      late: 'People may have gone on by now. Take rememberPlace() before the wait and move through its result, or through fromAnywhere where the answer must lead on wherever they are.',
    },
  },
  create(context) {
    /** For each function around the code: whether a wait lies behind it. */
    const waits = [];
    return {
      ':function': (node) => void waits.push(runsLater(node)),
      ':function:exit': () => void waits.pop(),
      'AwaitExpression:exit': () => void (waits[waits.length - 1] = true),
      CallExpression(node) {
        if (isMove(node.callee) && waits.at(-1)) context.report({ node, messageId: 'late' });
      },
    };
  },
};
