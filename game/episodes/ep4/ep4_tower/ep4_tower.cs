namespace Lantern.Rooms;

/// <summary>The top of the tower: a telescope at a round window, a safe, and a stair to the cellar that shows itself last.</summary>
public sealed class ep4_tower : RoomScene
{
    const float SafeX = 1420;

    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(1000, 250, 1400, .9f);
        Floor();
        Wall(Cover.Planks);
        Hang(1080, 340, RoundWindow(140));

        Stand(200, Archway()).LeadsTo<ep4_laboratory>().StandsOpen();
        Hang(470, 400, Note(), "INT_NOTE_TOWER").Hotspot(new ep4_tower_note_inspect_Component());
        At(860, 680, Ep4Upstairs.Telescope())
            .UsedFrom(660, 700)
            .Hotspot("INT_TELESCOPE", new ep4_tower_telescope_inspect_Component())
            .AcceptsItems("CMB_TELESCOPE", ("INV_STARMAP", "MAP_ON_TELESCOPE"), ("INV_LAMP", "LAMP_ON_TELESCOPE"));
        Spawn<ep4_starrySky>(660, 700);

        Stand(SafeX, Ep4Upstairs.Strongbox(open: false), "safebox-closed").Hotspot("INT_SAFEBOX_1", new ep4_tower_safebox_1_react_Component());
        var open = Stand(SafeX, Ep4Upstairs.Strongbox(open: true), "safebox-opened").Hidden();
        open.Hotspot("INT_SAFEBOX_3");
        Hang(SafeX, 535, Ep4Items.Needle().Sized(.7f), "INT_SAFEBOX_2")
            .Within("1350,410 1490,410 1490,615 1350,615")
            .Hidden()
            .Hotspot(new ep4_tower_safebox_2_react_Component());
        Spawn<ep4_safebox>(SafeX - 140, 660);

        Stand(1740, Archway(), "DOOR_TOWER_FINALROOM").Hidden().LeadsTo<ep4_finalRoom>().StandsOpen();

        Runs(new ep4_room_tower_Component { Spawpoints = Spawns });
    }
}
