/** Draws everything again; with --check it only tells what differs from its source. */
import './fonts';
import './renderAnimations';
import './renderPictures';
