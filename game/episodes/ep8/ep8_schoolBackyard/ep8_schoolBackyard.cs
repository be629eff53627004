namespace Lantern.Rooms;

/// <summary>The yard behind the school, with a statue and a small hole.</summary>
public sealed class ep8_schoolBackyard : Ep8YardSet
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        var set = Set();

        set.Door.LeadsTo<ep8_school>(PlankDoor(open: true));
        set.Gate.LeadsTo<ep8_graveyard>().StandsOpen();
        var epitaph = new ep8_schoolBackyard_epitaph_statue_Component
        {
            Epitafh_Text = "YARD_EPITAPH",
            Sprite = StatueCloseUp("GFX_EPITAPH"),
            Floating_Text_ = ViewText(960, 600, 52),
        };
        set.Statue.Hotspot("INT_YARD_STATUE", epitaph);

        // empty, with the root in it, and covered
        var hole = At(Plot, 730, new Cut().Deep.Oval(0, 14, 90, 22)).Flat().UsedFrom(Plot - 140, 736);
        hole.Hotspot("INT_HOLE");
        hole.AcceptsItems("CMB_HOLE", ("INV_JAW", "HOLE_WITH_JAW"));
        At(Plot, 731, Ep8Finds.Root().Fallen(), "INT_HOLE2").Flat().UsedFrom(Plot - 140, 736).Hidden().Hotspot(new ep8_schoolBackyard_hole_react_Component());
        At(Plot, 734, Rock(200, 70), "GFX_HOLE").Flat().UsedFrom(Plot - 140, 736).Hidden().Hotspot("INT_HOLE3");

        Runs(new ep8_room_schoolBackyard_Component { SpawnPoints = Spawns });
    }
}
