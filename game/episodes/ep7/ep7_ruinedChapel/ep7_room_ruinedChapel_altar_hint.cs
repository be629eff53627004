namespace Lantern.Graphs;

/// <summary>From the nave to the close-up of one altar.</summary>
public sealed class ep7_room_ruinedChapel_altar_hint : AltarChoiceGraph;
