/*
 * Gives SlideRecap the cold open's name and adds nothing else.
 */
namespace Lantern.Graphs;

public sealed class ep7_previously() : SlideRecap("ep7_coldOpen");
