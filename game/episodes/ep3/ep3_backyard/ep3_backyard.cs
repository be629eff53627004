namespace Lantern.Rooms;

/// <summary>The yard between the house and the singer's mausoleum, with a tree that bleeds resin.</summary>
public sealed class ep3_backyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(1150, 260, 1300, .86f);
        Stand(1100, GardenWall(1640, 200)).Tone(.34f);
        Meadow();

        Hang(220, 622, HouseWall(900, 1000)).Tone(.2f);
        ServiceDoor<ep3_hall>(220);
        var window = Hang(500, 300, SashWindow(130, 220));
        window.Hotspot("INT_WINDOW", new QEV_interactive_inspect_Component { SENTENCE = "BACKYARD_WINDOW_DESC" }).NotSaved();
        window.Hotspot("INT_WINDOW_2", new QEV_interactive_inspect_Component { SENTENCE = "BACKYARD_WINDOW_2_DESC" }).Hidden();

        Stand(860, Tree(760, 3)).LoopsSound("FX_AMBIENCE_YARD");
        var resin = Hang(860, 520, Ep3House.Resin());
        resin.Hotspot("INT_RESIN_TREE", new ep3_backyard_resin_tree_react_Component());
        resin.AcceptsItems("CMB_RESIN_TREE", ("INV_MASK_BROKEN", "MASK_WITH_RESIN_TREE"));

        var queue = new Cut().Repeat(5, (cut, i) => cut.Put(Crow(), i * 70 - 140));
        Hang(1200, 440, queue, "CrowsSecret").Hidden().Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "CROWS_SECRET_DESC" });

        Stand(1640, HouseWall(420, 620)).Tone(.4f);
        Stand(1640, ArchDoor(190, 440))
            .LeadsTo<ep3_mausoleum>(OpenArch(190, 440), Locked("MAUSOLEUM_LOCKED"))
            .AcceptsItems("CMB_DOOR_BACKYARD_MAUSOLEUM", ("INV_WARDROBEKEY", "WRONG_KEY_WITH_MAUSOLEUM"), ("INV_DOORKNOB", "KNOB_WITH_MAUSOLEUM"));

        Runs(new ep3_room_backyard_Component { Spawpoints = Spawns });
    }
}
