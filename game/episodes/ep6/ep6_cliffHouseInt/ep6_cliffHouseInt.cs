namespace Lantern.Rooms;

/// <summary>The cottage's one room, where a boy was kept while he grew; the back of its fireplace is a door.</summary>
public sealed class ep6_cliffHouseInt : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(1100, 380, 1000, .8f);
        Floor();
        Wall(Cover.Planks);
        ServiceDoor<ep6_cliffHouseExt>(220);
        Hang(560, 420, Scratches()).Hotspot("INT_CLIFFHOUSE_MARKS");
        At(860, 670, Bed(300)).Hotspot("INT_CLIFFHOUSE_BED");
        Stand(1400, OpenArch(), "DOOR_CLIFFHOUSEINT_TUNNEL").Hidden().LeadsTo<ep6_tunnel>().StandsOpen();

        var hollow = new Cut().Tone(.3f).Box(-700, -300, 1400, 760).Deep.Oval(0, 80, 200).Line(6, "0,420 20,200 -16,40 10,-280");
        var detail = Card("MazeDoorDetail", hollow).Hidden().NotSaved();
        Card("FigureComplete", new Cut().Put(hollow).Put(Ep6TownItems.Ornament(), 0, -112, 4)).Hidden().NotSaved();
        var fireplace = Stand(1400, Fireplace(lit: false), "GFX_CLIFFHOUSE_FIREPLACE");
        Group(
            "SECRET_ENTRANCE",
            fireplace,
            fireplace.Hotspot("INT_CLIFFHOUSE_FIREPLACE", new ep6_cliffHouseInt_fireplace_inspect_Component { Sprite = detail }),
            fireplace.AcceptsItems(
                "CMB_SECRET_ENTRANCE",
                ("INV_HALF1", "FIREPLACE_HALF"),
                ("INV_HALF2", "FIREPLACE_HALF"),
                ("INV_MATCHES", "FIREPLACE_MATCHES")
            )
        );
        Runs(new ep6_room_cliffHouseInt_Component { SpawnPoints = Spawns });
    }
}
