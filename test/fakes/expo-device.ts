/**
 * Describes one fixed phone, whose model identifier is null.
 */
export const modelId = null;
export const modelName = 'Test Phone';
export const osVersion = '14';
