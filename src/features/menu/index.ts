export { findCommonSection } from './commonSection';
export { useTemplate, type OpenTemplateParams } from './useTemplate';
