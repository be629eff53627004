namespace Lantern.Graphs;

public sealed class ep8_backyard_first_person_symbols : EngravingCloseUpGraph;
