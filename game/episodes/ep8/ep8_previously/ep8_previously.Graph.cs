namespace Lantern.Graphs;

public sealed class ep8_previously() : SlideRecap("ep8_coldOpen");
