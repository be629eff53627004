namespace Lantern.Rooms;

/// <summary>The study: what he knew, what he feared, and the way up.</summary>
public sealed class ep1_office : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(700, 340, 1200, .86f);
        Floor();
        Wall(Cover.Panels, 150);
        Hang(290, 520, OpenSash(200, 400)).LeadsTo<ep1_bedroom>().StandsOpen();
        Hang(620, 290, Clippings()).Size(1.6f).Hotspot("INT_NEWSPAPERS", new ep1_office_inspect_newspapers_Component());
        Stand(920, Bookcase(280, 600, 6));
        Doorway<ep1_firstFloorCorridor>(1660, new ep1_door_office_firstfloorcorridor_open_Component());
        NestedFrames("150,615 150,84 1770,84 1770,615", 3, 1.5f, .3f);

        // the way up
        var hatch = Hang(1440, 130, Trapdoor().Put(Padlock(), 0, -16, .3f)).Size(1.15f).UsedFrom(1425, 636);
        Stand(1440, Ladder(670)).Tone(.14f);
        hatch.Within("1340,70 1540,70 1540,150 1475,150 1475,600 1405,600 1405,150 1340,150");
        hatch.Hotspot("INT_METAL_TRAPDOOR", new ep1_office_react_metal_trap_door_Component());
        hatch.AcceptsItems("CMB_METAL_TRAPDOOR");

        // the desk, and who keeps her mouth shut beside it
        Rug(760, 760, 820, 110);
        var desk = At(620, 705, Desk(440));
        desk.On(-150, TableLamp());
        desk.On(-10, Note().Sized(1.4f)).Hotspot("INT_HAND_WRITTEN_NOTES", new ep1_office_inspect_hand_written_notes_Component());
        desk.On(140, Items.Hammer().Tipped(-48), "INT_HAMMER").Hotspot(new ep1_office_react_hammer_Component());
        At(900, 730, Basket()).Hotspot("INT_TORN_NOTES", new ep1_office_inspect_torn_notes_Component());
        var pedestal = At(1170, 670, Pedestal(200, 60));
        var lynx = pedestal.On(0, Lynx(), "gfx_lynx").UsedFrom(1385, 680);
        lynx.Hotspot("INT_LYNX", new ep1_office_inspect_lynx_Component());
        lynx.AcceptsItems("CMB_LYNX");
        At(1170, 671, LynxMouth().Raised(60), "gfx_lynx_open").Flat().Hidden();
        At(1170, 672, new Cut().Put(Items.Key(gold: true).Tipped(-50), 116, 198, .5f), "gfx_lynx_key").Flat().Hidden();

        Front(110, 1080, Globe()).Size(1.6f);
        Front(1860, 1060, Books(11, 2)).Size(2.2f);
        Runs(new ep1_room_Office_Component { SpawnPoints = Spawns });
    }
}
