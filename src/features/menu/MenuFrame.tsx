import { BlankPage } from '../../navigation/BlankPage';

/** Until the menu is there. */
export const MenuFrame = BlankPage;
