namespace Lantern.Rooms;

/// <summary>The yard behind the school, with a statue and a small hole.</summary>
public sealed class ep8_schoolBackyard : Ep8YardSet
{
    protected override void Build()
    {
        var set = Set();

        set.Door.LeadsTo<ep8_school>(PlankDoor(200, 520, open: true));
        set.Gate.LeadsTo<ep8_graveyard>().StandsOpen();
        Spot("1410,500 1550,500 1550,630 1410,630").UsedFrom(1400, 740).Hotspot("INT_YARD_SWING").Refuses(("INV_ROOT", "ROOT_WITH_SWING"));
        var epitaph = new ep8_schoolBackyard_epitaph_statue_Component
        {
            Epitafh_Text = "YARD_EPITAPH",
            Sprite = StatueCloseUp("GFX_EPITAPH"),
            Floating_Text_ = ViewText(960, 540, 52),
        };
        set.Statue.Hotspot("INT_YARD_STATUE", epitaph).Refuses(("INV_POSTER", "POSTER_WITH_EPITAPH"));

        // empty, with the root in it, and covered
        var hole = At(Plot, 770, Ep8SeaSchool.Hole()).Flat().UsedFrom(Plot - 140, 776);
        hole.Hotspot("INT_HOLE");
        hole.AcceptsItems("CMB_HOLE", ("INV_JAW", "HOLE_WITH_JAW"));
        // with the spade in the heap beside it, which is what one reaches for
        At(Plot, 771, Ep8Finds.Root().Fallen(), "INT_HOLE2")
            .Within($"{Plot - 110},600 {Plot + 150},600 {Plot + 150},800 {Plot - 110},800")
            .Flat()
            .UsedFrom(Plot - 140, 776)
            .Hidden()
            .Hotspot(new ep8_schoolBackyard_hole_react_Component());
        At(Plot, 771, Ep8Finds.Root().Fallen(), "GFX_LAID_ROOT").Flat().Hidden().NotSaved();
        var earth = At(Plot, 772, Ep8SeaSchool.Mound(), "GFX_SHOVED_EARTH").Flat().NotSaved();
        // it stands in the heap again when the view has gone dark
        var (whole, bare) = (Ep8SeaSchool.Hole(), Ep8SeaSchool.Hole(withSpade: false));
        Point(Plot, 770, "GFX_SPADE").NotSaved().State("InHisHands", 5.2f, [hole.Cue.Looks(time => time < 5 ? bare : whole)]);
        earth.State("Fills", 2.6f, [earth.Cue.Seen(.3f, fade: .1f).Grows(time => .2f + .2f * MathF.Floor(time / .9f))]);
        TuckIn();
        At(Plot, 774, Ep8SeaSchool.Mound(), "GFX_HOLE").Flat().UsedFrom(Plot - 140, 776).Hidden().Hotspot("INT_HOLE3");

        Runs(new ep8_room_schoolBackyard_Component { SpawnPoints = Spawns });
    }

    /// <summary>While the screen is dark, it is covered from its feet to the top of its head.</summary>
    void TuckIn()
    {
        var bed = OverTheDark("GFX_TUCKED_IN", Ep8SeaSchool.EarthBed());
        bed.State("Covered", 3, [bed.Cue.Seen(0, 2.8f, .3f), .. Enumerable.Range(1, 6).Select(Spadeful)]);

        Cue Spadeful(int number) => OverTheDark("", Ep8SeaSchool.Blanket(number * 56)).Cue.Seen(.2f + number * .32f, 2.8f, .12f);
    }
}
