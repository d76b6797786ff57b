// Forbids navigation after an await: by then, people may have moved to another page.
const MOVES =
  /^(navigate|navigateWithDeeplink|navigateWithoutBackAction|back|push|pushForce|pushWithDeeplink|replace|goBack|pop|popTo|popToTop|reset|dispatch|jumpTo)$/;
/** Functions that navigate or open something over the page. After an await, `here()` must be checked first. */
const LEADING =
  /^(closeRoutes|openModal|setCollapsed|open\w*Tour(WithTag)?|goTo(AW|CH)(Page|Edit)|open\w*Remote|openArtworkEditor|editChannel|transferChannel)$/;
/** Functions that call their callbacks later. */
const LATER = /^(then|catch|finally|askToDelete\w+)$/;

const nameOf = (callee) => callee.name ?? callee.property?.name;

const runsLater = ({ parent }) => parent.type === 'CallExpression' && LATER.test(nameOf(parent.callee));

/** @type {import('eslint').Rule.RuleModule} */
module.exports = {
  meta: {
    type: 'problem',
    messages: {
      late: 'People may have gone on by now. Take `const here = rememberPlace()` before the wait and move through `here()?.…`, or through `fromAnywhere` where the answer must lead on wherever they are.',
      unasked:
        'People may have gone on by now. Take `const here = rememberPlace()` before the wait, and ask `if (here())`.',
    },
  },
  create(context) {
    /** For each enclosing function: whether it has awaited something, and whether `here()` was checked since. */
    const waits = [];
    const isLate = () => waits.at(-1)?.isOver;
    return {
      ':function': (node) => void waits.push({ isOver: runsLater(node) }),
      ':function:exit': () => void waits.pop(),
      'AwaitExpression:exit': () => void (waits[waits.length - 1] = { isOver: true }),
      MemberExpression(node) {
        const { object, property } = node;
        const isMove = /^(NavigationService|navigation)$/.test(object.name) && MOVES.test(property.name);
        if (isMove && isLate()) context.report({ node, messageId: 'late' });
      },
      CallExpression({ callee }) {
        if (callee.name === 'here' && waits.length) waits.at(-1).isAsked = true;
        else if (LEADING.test(callee.name) && isLate() && !waits.at(-1).isAsked)
          context.report({ node: callee, messageId: 'unasked' });
      },
    };
  },
};
