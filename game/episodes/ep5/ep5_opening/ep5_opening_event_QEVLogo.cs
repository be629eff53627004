namespace Lantern.Graphs;

public sealed class ep5_opening_event_QEVLogo : LogoStep;
