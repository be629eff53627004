namespace Lantern.Rooms;

/// <summary>The monsignor's cell forty years ago, where a boy is expected.</summary>
public sealed class ep2_monsignorRmb : Ep2Cell
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Furnish();
        Stand(1720, PlankDoor(open: true));
        foreach (var x in new[] { 480, 680, 880 })
            Hang(x, 300, Ep2School.Crucifix());

        // the boy kneels at his right, a ruler's length away
        Person(700, 750, Ep2Cast.monsignorYoung).Does(Ep2SchoolMoves.Master).Speaks();
        Spawn<ep2_monsignorCorridorRmb>(1700, 680, Left);
        Runs(new ep2_room_monsignorRmb_Component { Spawpoints = Spawns, wp_kneeldown = Point(930, 756) });
        Remembered();
    }
}
