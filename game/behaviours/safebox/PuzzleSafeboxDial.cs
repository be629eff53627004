/*
 * Gives the dial picture its own type; SafeboxPicture does the work.
 */
namespace Lantern;

public sealed class PuzzleSafeboxDial : SafeboxPicture;
