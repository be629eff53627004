namespace Lantern.Rooms;

/// <summary>The cell forty years ago, as a boy sees it: a wall of crosses, and the master's shadow reaching to the top of it.</summary>
public sealed class ep2_monsignorRmb : Ep2Cell
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 730, far: .9f, near: 1.08f, vanishing: 800, tone: .08f);
        Backlight(240, 560, 900, .1f);
        Paving(Ground.Slabs, "-9,730 1929,730 1929,1089 -9,1089", .3f, .2f);
        Vault(110, 1420, -190);
        Gleam(560, 520, 1500, 1000, .45f);
        Paste(200, 450, Ep2Penance.Crosses(12, 2, 118), .5f);
        Paste(340, 214, Ep2Penance.Crosses(9, 2, 118), .5f);
        Murk(820, 480, 1100, .6f);
        ShadowOnWall("MonsignorYoung", -600, 734, 1.52f, .55f);
        At(240, 760, Ep2Penance.Shrine());

        Ray("1620,730 1800,730 1900,900 1330,900", .5f, 0);
        Paste(1710, 730, Lancet(200, 600), .1f, .9f);

        // the boy kneels at his right, a ruler's length away
        Person(660, 796, Ep2Cast.monsignorYoung).Does(Ep2SchoolMoves.Master).Speaks();
        Walk = "400,740 1820,740 1820,835 400,835";
        Spawn<ep2_monsignorCorridorRmb>(1716, 746, Left);
        Runs(new ep2_room_monsignorRmb_Component { Spawpoints = Spawns, wp_kneeldown = Point(900, 802) });
        Remembered();
    }
}
