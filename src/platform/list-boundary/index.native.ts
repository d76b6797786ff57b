export { Fragment as ListBoundary } from 'react';
