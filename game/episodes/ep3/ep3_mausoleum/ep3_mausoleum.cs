namespace Lantern.Rooms;

/// <summary>The singer's tomb: an empty bier, and a wall that roots have pulled down.</summary>
public sealed class ep3_mausoleum : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1500, 380, 1100, .8f);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster);

        Stand(260, OpenArch()).LeadsTo<ep3_backyard>().StandsOpen();
        Hang(620, 380, new Cut().Box(-70, 0, 140, 100, 8).Pale.Line(5, "-36,30 ~0,74 36,30").Oval(0, 36, 7)).Hotspot("INT_MAUSOLEUM_PLAQUE");
        var bier = At(980, 690, Bench(420)).LoopsSound("FX_AMBIENCE_VAULT");
        bier.Hotspot("INT_COFFIN_PLACE", new ep3_mausoleum_coffin_inspect_Component());
        bier.AcceptsItems("CMB_COFFIN_PLACE", ("INV_VIOLIN", "VIOLIN_WITH_BIER"));

        var hole = Stand(1580, Brickwork(broken: true));
        hole.Hotspot("INT_HOLE", new ep3_mausoleum_hole_inspect_Component());
        hole.LeadsTo<ep3_bookstoreEntrance>().StandsOpen().Hidden();

        Runs(new ep3_room_mausoleum_Component { Spawpoints = Spawns });
    }
}
