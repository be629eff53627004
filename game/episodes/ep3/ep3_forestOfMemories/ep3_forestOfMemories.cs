namespace Lantern.Rooms;

/// <summary>A dream of snowy woods, layer behind layer, with four warm clearings: a school bell, a desk, a front door, an open coffin.</summary>
public sealed class ep3_forestOfMemories : RoomScene
{
    const int Length = 4000;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Frost, Length);
        Depth(back: 640, far: .6f, near: .72f, tone: .1f);
        Glare = 0;
        FarWoods();
        Clearings();
        Always(1, [.. new SnowPrints(44).Cues(() => Paste(960, 740, Ep3Undertaker.Footprint(), .56f, .66f))]);

        // each thing is looked at from before its memory; he comes back just beyond it
        Spawn<ep3_opening>(260, 740);
        Paste(800, 0, Ep3Memories.FrozenBell(), .1f).UsedFrom(640, 720).Hotspot("INT_FOREST_BELL");
        var hall = Memory<ep3_schoolHallRMB>("trigger_schoolHall", 1020);
        At(1750, 690, Ep3Memories.SnowedDesk()).Size(1.3f).UsedFrom(1630, 710).Hotspot("INT_FOREST_DESK");
        var classroom = Memory<ep3_classroomRMB>("trigger_classroom", 1980);
        Paste(2700, 676, Ep3Memories.DoorWithoutHouse(), .16f, .74f).UsedFrom(2500, 716).Hotspot("INT_FOREST_DOOR");
        var home = Memory<ep3_varazasHouseRMB>("trigger_varazasHouse", 2920);
        At(3680, 720, Ep3Memories.MadeUpCoffin()).Flat().UsedFrom(3390, 730).Hotspot("INT_FOREST_COFFIN", new ep3_forestOfMemories_coffin_inspect_Component());
        Point(3660, 742, "wp_forest_coffin");
        Group("Triggers", hall, classroom, home).NotSaved();
        Area("trigger_awakeningCoffin", 3520, 60, new ep3_forestOfMemories_trigger_awakeningCoffin_Component());

        foreach (var (x, girth) in new[] { (40, 150), (1330, 70), (3290, 60), (Length - 30, 130) })
            Front(x, 1000, Bole(girth, 1200, x, 3));
        Particles(Length / 2, 0, Weather.Snow(Length));
        Walk = $"150,690 {Length - 150},690 {Length - 150},800 150,800";

        // the last memory switches both of the saved sheets
        BlackSheet("Blackscreen_forestOfMemories").Saved();
        Flash("Flash_forestOfMemories");
        Flash("FlashPost_forestOfMemories", white: true).Saved().Hidden();
        Runs(new ep3_room_forestOfMemories_Component { Spawpoints = Spawns });
    }

    void FarWoods()
    {
        Heavens(Length / 2, 560, .5f, .92f);
        Paste(1400, 620, Grove(2900, 44, 10, 1, 2), .72f);
        Fog(380, 680, .7f, 1);
        Parallax(.35f);
        Hill(.84f, $"0,580 ~600,610 ~1300,570 ~2200,606 ~3000,566 {Length},600");
        foreach (var x in new[] { 200, 1130, 1900, 2750, 3400 })
            Paste(x, 630, Grove(440, 5, 20, x), .55f);
        Paste(2330, 612, Stag(), .5f, .36f).Flip();
        Parallax(.7f);
    }

    /// <summary>The trees stand close between the memories, and their shadows point away from each.</summary>
    void Clearings()
    {
        int[] lights = [800, 1780, 2700, 3680];
        Mass(.86f, $"-9,650 ~700,626 ~1300,654 ~1800,630 ~2300,656 ~2800,628 ~3300,650 {Length + 9},630 {Length + 9},1090 -9,1090", low: .52f);
        foreach (var x in lights)
            Gleam(x, 470, 900, 900, .75f, warm: true);
        foreach (var x in new[] { 130, 380, 1150, 1290, 1430, 2130, 2230, 2360, 3040, 3190, 3290, 3950 })
        {
            var (girth, y) = (34 + x * 7 % 47, 656 + x % 23);
            Shadow(x, y, Bole(girth, 800, x, 0), 1.1f, -.4f, lean: (x - lights.MinBy(light => Math.Abs(light - x))) / 300f, depth: .45f);
            Paste(x, y, Bole(girth, 900, x, 7), .48f - girth * .0045f);
        }
        Paste(430, 680, Ep3Memories.BellTree(), .1f);
        Ray("1840,0 1930,0 1960,720 ~1780,740 1640,720", .4f, .3f);
        Ray("2696,676 2712,676 2640,850 2480,850", .8f, .1f, warm: true);
        Mass(.05f, $"-9,790 ~400,836 ~900,860 ~1330,812 ~1800,864 ~2250,820 ~2700,866 ~3150,816 ~3600,856 {Length + 9},790 {Length + 9},1090 -9,1090");
        foreach (var x in new[] { 180, 1240, 2250, 3230, 3880 })
            Paste(x, 850, Grasses(260, 110, x), .05f);
    }

    /// <summary>Across the whole path. Its name is saved, so that it is walked into once.</summary>
    ObjectBuilder Memory<TRoom>(string name, float x)
        where TRoom : RoomScene
    {
        Spawn<TRoom>(x + 140, 740);
        return Area(name, x, 60, new ep3_forestOfMemories_trigger_varazashouse_Component { Load_room = typeof(TRoom).Name });
    }
}
