namespace Lantern.Rooms;

/// <summary>The back street of the morning, by night: crows sit on the washing lines, and the way to the coffin is walled up.</summary>
public sealed class ep3_backstreetNGT : TownStreet
{
    protected override void Build()
    {
        Houses(20);
        RightEdge.LeadsTo<ep3_marketStreetNGT>();
        At(820, 650, Well());
        Hang(1000, 200, new Cut().Repeat(7, (row, i) => row.Put(Crow(), i * 80 - 240))).Hotspot("INT_BACKSTREET_CROWS");
        Hang(1230, 480, SashWindow(130, 200)).Hotspot("INT_BACKSTREET_NIGHT_WINDOW");
        Stand(240, Brickwork()).LeadsTo<ep3_backstreetNGT>(graphs: NoWay("BACKSTREET_NIGHT_DOOR_1"));
        Runs(new ep3_room_backstreetNGT_Component { Spawpoints = Spawns });
    }
}
