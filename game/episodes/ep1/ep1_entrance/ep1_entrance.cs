/*
 * Paints the arrival below the house, from the sky forward to the near grass, and prepares the
 * movements that ep1_room_entrance starts later. The picture is 2700 wide and the view 1920, so
 * the camera's pan takes its centre from 960 to 1740. It ends after 2.8 seconds, before the
 * graph's wait of 3 is over and the fade begins. The coach, the camera and the title card are all
 * reached by name from that graph.
 */
namespace Lantern.Rooms;

/// <summary>The road ends in a pale wood, under a hill that is too steep for it; every tree leans away from the house on top.</summary>
public sealed class ep1_entrance : RoomScene
{
    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.traveller];

    protected override void Build()
    {
        (Mood, Width) = (Moods.Mist, 2700);
        Depth(back: 740, far: .62f, near: .72f, tone: .05f);
        Heavens(2100, 560, .5f, .94f, stars: 60);
        Gleam(2180, 280, 1300, 1000, .9f);
        Billows(.66f, "1500,560 1620,420 1800,380 1900,470 2500,470 2600,330 2760,280 2760,700 1500,700", low: .86f, puff: 44);
        Paste(650, 720, Grove(1500, 24, 12, 1, 3).Leaning(-.12f), .64f);
        Fog(380, 760, .8f, 1);
        HouseOnItsHill();
        Fog(560, 780, .85f);
        Paste(450, 750, Grove(1000, 7, 26, 2).Leaning(-.16f), .42f);
        Fog(600, 790, .6f, 2);

        Mass(.66f, "-9,744 ~700,734 ~1500,742 2709,730 2709,1090 -9,1090", low: .42f);
        OpenGate();
        Mass(.03f, "-9,800 ~500,836 ~1300,846 ~2000,820 2709,770 2709,1090 -9,1090");
        foreach (var (x, y) in new[] { (200, 824), (900, 850), (1400, 850), (2100, 822), (2500, 796) })
            Paste(x, y, Grasses(380, 80, x, wind: -.5f), .03f);
        Walk = "900,750 1900,750 1900,815 900,815";

        // the coach goes home without being asked
        Cut[] trot = [.. Enumerable.Range(0, 8).Select(step => Cab(step / 8f))];
        // LetCoachGo looks this object up as "foreground" and plays HorseMove on it.
        var cab = At(660, 780, trot[0], "foreground").Flat().Size(1.3f).Tone(.06f).Flip();
        // The drawing changes with the distance, one for every 26 units, so the trot quickens with
        // the coach. Eight drawings cover 208 units.
        var leaves = cab.Cue.Goes(time => new(660 - Gone(time), 780)).Looks(time => Cue.InTurn(trot, Gone(time) / 26));
        cab.State("HorseMove", 6, [leaves]).Sounds("HorseMove", 0, "FX_COACH_LEAVES");
        Lattice(130, 880, Bole(130, 1000, 4, 5).Leaning(-.1f));

        var flock = new Flock(this);
        Always(12, [.. Enumerable.Range(0, 7).Select(crow => flock.Circles(.5f, 2200, 100 + crow * 14, 220 + crow * 30, crow % 2 == 0 ? 6 : 12))]);

        // the view goes up to the house, and the title stands before it in the dark
        CameraObject.State("CameraMove", 4, [CameraObject.Cue.Goes(time => new(960 + (Picture.Width - 1920) * Easing.Between(time, 0, 2.8f), 540))]);
        // Hidden until ShowTitle enables it, while the screen is still faded out.
        ChapterCard("blackscreen", Emblems.Vignette(Manor().Sized(.42f).Raised(24))).Hidden();

        Spawn<ep1_trainStation>(1170, 796);
        // wp1 lies between the gate's piers and inside the walking area; the arrival needs him to
        // get there.
        Runs(new ep1_room_entrance_Component { Spawnpoints = Spawns, wp1 = Point(1640, 760) });
    }

    void HouseOnItsHill()
    {
        Paste(2210, 350, Manor(), .14f, .5f);
        Mass(.26f, "1500,760 ~1740,620 ~1900,440 ~2060,356 ~2380,350 ~2560,430 2709,520 2709,760", low: .6f);
        Mass(.66f, "2196,352 2226,352 ~2330,410 ~2070,480 ~2200,560 ~1900,650 1760,760 1560,760 ~1800,630 ~2120,556 ~2010,478 ~2290,408", low: .86f);
        // Trees are drawn 400 high and scaled down to h. Those further down the hill are paler: y
        // 390 gives a tone of .209, and y 470 gives .281.
        foreach (var (x, y, h, lean) in new[] { (1990, 390, 170, -.5f), (2480, 396, 190, .5f), (2610, 470, 240, .6f) })
            Paste(x, y, Tree(400, x, lean).Leaning(lean), .2f + (y - 380) * .0009f, h / 400f);
    }

    void OpenGate()
    {
        // Wings, piers and overthrow share the centre 1645: the wings stand 205 to either side and
        // the piers 225. Move one and the others must follow.
        Paste(2380, 748, Fence(1500, 300), .08f, .62f);
        Paste(1850, 748, IronWing(170, 480, 4), .06f, .62f).Flip();
        Paste(1440, 748, IronWing(170, 480, 4), .06f, .62f);
        Paste(1645, 400, Overthrow(1000, 150).Sized(.7f), .06f, .62f);
        foreach (var x in new[] { 1420, 1870 })
            Paste(x, 752, ManorGrounds.Pier(600), .06f, .62f);
        Paste(1420, 310, Crow(), .03f, 1.1f).Flip();
    }

    /// <summary>
    /// Distance covered with growing speed: 444 after 2 seconds and 2196 after 6, which takes the
    /// coach from 660 to -1536, well out of the picture.
    /// </summary>
    static float Gone(float time) => 150 * time + 36 * time * time;
}
