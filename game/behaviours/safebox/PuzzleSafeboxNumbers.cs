/*
 * Gives the number picture its own type; SafeboxPicture does the work.
 */
namespace Lantern;

public sealed class PuzzleSafeboxNumbers : SafeboxPicture;
