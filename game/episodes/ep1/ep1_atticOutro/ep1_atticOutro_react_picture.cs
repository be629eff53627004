namespace Lantern.Graphs;

public sealed class ep1_atticOutro_react_picture() : ThinkOnInspect("ATTIC_PICTURE_DESC");
