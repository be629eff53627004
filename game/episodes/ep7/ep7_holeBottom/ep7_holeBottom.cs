namespace Lantern.Rooms;

/// <summary>The foot of the shaft under the hole hill: coffins stand round the wall, and one lies in the daylight from above.</summary>
public sealed class ep7_holeBottom : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Height = 2600;
        Mood = Moods.Cellar;
        Backlight(1100, 200, 1200, .8f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        for (var level = 0; level < 4; level++)
            Hang(level % 2 == 0 ? 620 : 1300, -250 - 330 * level, HangingCoffin());
        LeftEdge.LeadsTo<ep7_passage>();
        AddCoffins();
        Hang(1000, 330, Shrines.Relief(0), "DECO_SYMBOL_CIRCLES").Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SYMBOL_CIRCLES_DESC" });
        Hang(1320, 330, Shrines.Relief(3), "DECO_SUN_SYMBOL").Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SUN_SYMBOL_DESC" });
        Stand(1700, Hole(), "DECO_COFFIN_HOLE").Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "COFFIN_HOLE_DESC" });
        AddMainCoffin();
        CameraObject.State("VerticalScroll", 9, [CameraObject.Cue.Goes((0, 960, -970), (1, 960, -970), (8.8f, 960, 540))]);
        Runs(new ep7_room_holeBottom_Component { SpawnPoint = Spawns[0], Camera = CameraObject });
    }

    void AddCoffins()
    {
        var (shut, open) = (Ep7Hills.Coffin(open: false), Ep7Hills.Coffin(open: true));
        for (var number = 1; number <= 3; number++)
        {
            var name = $"GFX_COFFIN{number}";
            Stand(130 + 210 * number, shut, name)
                .States(("Closed", shut), ("Opened", open))
                .Hotspot(
                    $"DECO_COFFIN{number}",
                    new ep7_deco_coffin_inspect_Component { Object_Name = name },
                    new ep7_deco_coffin_react_Component { Object_Name = name }
                );
        }
    }

    // The double stands where the coffin is opened from. The slab takes as long as the light takes to go.
    void AddMainCoffin()
    {
        const string Lid = "1060,590 1400,590 1400,730 1060,730";
        var coffin = At(1230, 720, Ep7Hills.Coffin(open: false).Fallen());
        At(1230, 722, Items.Page().Sized(.5f).Raised(120), "GFX_PAPER_HOLEBOTTOM").Flat();
        var open = new ep7_holeBottom_main_coffin_react2_Component
        {
            Sprite = Card("GFX_COFFIN_INSIDE", new Cut().Pale.Oval(0, 0, 380).Put(People.Roro.Draw(Pose.Crouch), 0, -330, 2.6f)).Hidden().NotSaved(),
            PLATE = Hang(500, 90, new Cut().Deep.Box(-420, 0, 840, 80), "PLATE").Moves("platemoving", 4.4f, 700, 0),
            End_Pause = 2,
        };
        Spot(Lid).UsedFrom(960, 740).Hotspot("INT_MAIN_COFFIN", new ep7_holeBottom_main_coffin_React_Component()).Highlights(coffin);
        Spot(Lid).UsedFrom(960, 740).Hotspot("INT_MAIN_COFFIN2", open).Highlights(coffin).Hidden();
        Double(960, 740, SecondSeasonCast.zizuvuraz, "GFX_ZIZUVURAZ_FAKE_STEPPING_BACK", Facing.Right, Ep7HillsCast.Steps("SteppingBack", (0, 0), (-140, 0)));
    }
}
