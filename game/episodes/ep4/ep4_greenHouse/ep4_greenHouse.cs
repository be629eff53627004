namespace Lantern.Rooms;

/// <summary>Under a dome of pin-pricked stars a stone mother reaches for a stone child; without the lamp only the door can be seen.</summary>
public sealed class ep4_greenHouse : RoomScene
{
    const float Statues = 1220;
    const float StatuesReach = 680;

    float dragging;

    protected override void Build()
    {
        Mood = Ep4OutdoorMoods.BlackGlass;
        Depth(back: 680, far: .7f, near: .84f, vanishing: 1180, tone: .1f);
        Dome();
        LitWay<ep4_frontyard>(190, 684, new Cut().Box(-124, 0, 248, 490, 8).Sky.Box(-104, 0, 208, 470).Tone(.2f).Shape("-104,0 -66,-20 -66,480 -104,470"));
        At(520, 700, Ep4Glasshouse.LeaningPlant()).UsedFrom(400, 740).Hotspot("INT_GREENHOUSE_PLANT").Refuses(("INV_KITCHENTOOL", "SCOOP_ON_PLANT"));
        var stars = Paste(760, 400, Ep4Glasshouse.Constellation("-150,170 -80,180 -30,140 20,100 30,30 130,20 150,100 20,100"), .1f);
        Spot("660,220 920,220 920,440 660,440").UsedFrom(780, 720).Hotspot("INT_GLASS").Refuses(("INV_RING", "RING_ON_GLASS")).Highlights(stars).Hidden();

        // his entry lies outside their area
        var mother = At(1100, 712, Ep4Glasshouse.Mother()).Size(1.2f).Tone(.9f);
        Always(1, mother.Cue.Goes(_ => new(1100 + Dragged(), 712)));
        At(1410, 712, Ep4Glasshouse.UnfinishedChild()).Size(1.1f).Tone(.9f);
        Spot("1010,240 1220,240 1220,712 1010,712").UsedFrom(930, 750).Hotspot("INT_STATUE1").Refuses(("INV_RING", "RING_ON_STATUE")).Hidden();
        Spot("1340,430 1470,430 1470,712 1340,712").UsedFrom(1270, 760).Hotspot("INT_STATUE2").Hidden();
        Area("trigger_statues", Statues, StatuesReach, new ep4_greenHouse_trigger_statues_Component()).Hidden();

        At(1740, 730, Ep4Glasshouse.PottingBench());
        At(1690, 731, Ep4Finds.Vitriol().Raised(170), "vitriol")
            .Flat()
            .UsedFrom(1580, 756)
            .Hidden()
            .Hotspot("INT_VITRIOL", new ep4_greenHouse_vitriol_react_Component());

        Walk = "120,690 900,690 1000,726 1600,726 1600,746 1860,746 1860,826 120,826";
        Darkness("darkness-no-lamp", 440);
        Obstacle("unlit-floor", "700,680 1920,680 1920,830 700,830").Hidden();
        Spot("780,220 1900,220 1900,830 780,830").UsedFrom(670, 750).Hotspot("INT_GREENHOUSE_DARK").Hidden();
        LitBy(Ep4Cast.varazaLamp);
        Runs(new ep4_room_greenHouse_Component { Spawpoints = Spawns });
    }

    /// <summary>She is on her way to the child and back, for as long as he keeps away and the stone is heard.</summary>
    float Dragged()
    {
        if (GameManager.Instance.Logic?.PlayerCharacter.OrNull() is { } player && FromWorld(player.Object.Position).X < Statues - StatuesReach / 2)
            dragging += World.Current.Step;
        return 55 - 55 * MathF.Cos(dragging * .3f);
    }

    void Dome()
    {
        Heavens(1180, 600, .2f, .62f);
        Paste(960, 540, Ep4Glasshouse.Pinpricks(1920, 540, 420), 0);
        Paste(1300, 240, Ep4Glasshouse.Constellation("-120,110 -60,30 0,90 70,20 130,130"), .1f);
        Paste(1680, 400, Ep4Glasshouse.Constellation("-70,200 60,180 10,100 70,0 -80,10 -30,90 -70,200"), .1f);
        Paste(1180, 560, Ep4Glasshouse.Ribs(), .03f);
        foreach (var x in new[] { 640, 1560, 1880 })
            Paste(x, 560, Fern(x / 14 + 60), .05f);
        Mass(.56f, "-9,548 1929,548 1929,684 -9,684", low: .68f, Cover.Stone);
        Mass(.1f, "-9,540 1929,540 1929,554 -9,554");
        Paving(Ground.Slabs, "-9,680 1929,680 1929,1090 -9,1090", .74f, .42f);
        Murk(1150, 520, 1800, .6f);
        Ray("120,684 262,684 760,860 240,860", .7f, 0);
        Gleam(300, 520, 600, 600, .5f);

        // the grooves that she has worn, from the door to where she stands
        Paste(0, 716, new Cut().Repeat(2, (cut, i) => cut.Taper(3, 8, $"{250 + i * 20},{10 - i * 14} ~620,{-44 - i * 22} {1020 + i * 60},{4 - i * 6}")), .12f);
    }
}
