/*
 * Hands generateTestID the operating system's name, so callers give just the id.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { generateTestID } from '@zor/common/ui/testId';

export const testId = (id: string) => generateTestID(operatingSystem.name, id);
