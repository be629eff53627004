namespace Lantern.Graphs;

[Unplaced("It would lead into the memory of the office past Anna.", Room = typeof(Rooms.ep8_basementClose))]
public sealed class ep8_basement_touch_shade : ShadeTouchGraph
{
    protected override void Remember() => LoadRoom("ep8_m1Office", false);
}
