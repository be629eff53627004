namespace Lantern.Graphs;

/// <summary>Once he has looked at the nailed door, it is a door.</summary>
public sealed class ep1_firstfloorcorridor_door_inspect() : LookThatShowsDoor("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM", "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM");
