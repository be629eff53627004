namespace Lantern.Rooms;

/// <summary>Lantern House, an inch thick, stands on braces in golden fog. Its author is here three times: on a trunk, at the door, and in the moon.</summary>
public sealed class ep8_hub1 : RoomScene
{
    const int Foot = 750;
    const int Door = 1750;

    protected override void Build()
    {
        (Mood, Width) = (Ep8BackstageMoods.GoldenFog, 3000);
        Depth(Foot, far: .62f, near: .7f, tone: .06f);
        (Glare, Haze) = (.12f, .03f);
        Distance();
        Paving(Ground.Boards, $"-40,{Foot - 30} 3040,{Foot - 30} 3040,1080 -40,1080", .74f, .3f);
        AuthorsCloth();
        House();
        Wings();
        Walk = "90,764 2960,764 2960,835 90,835";

        Spawn<ep8_fogPath>(200, 800);
        var portal = Playhouse.Portal().Sized(1.25f);
        Stand(Door, portal, "DOOR_HUB1_THEATRE").Hidden().UsedFrom(Door, 768).LeadsTo<ep8_theatre>().StandsOpen();
        Stand(Door, Ep8Backstage.PaintedBoards().Sized(1.25f), "theatre_obstacle")
            .UsedFrom(Door - 180, 790)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "THEATRE_BOARDED" });
        var boards = Stand(Door, Ep8Rigging.Flown(Ep8Backstage.PaintedBoards(), 160).Sized(1.25f), "GFX_FLOWN_BOARDS").NotSaved();
        boards.State("FlyOut", 3, [boards.Cue.Seen(0, fade: .01f).Goes(time => new(boards.X, boards.Y - 900 * Easing.Between(time, .7f, 3)))]);
        Paste(Door - 356, 570, BracketLantern().Unlit(), .03f, .6f).UsedFrom(Door - 190, 800).Hotspot("INT_HUB1_LANTERN");
        RightEdge.Within("2700,350 3000,350 3000,880 2910,880 2910,440 2700,440").UsedFrom(2860, 800).LeadsTo<ep8_hub2>();
        Host();
        Doorkeeper();
        Dreamer();
        Particles(1500, 400, Weather.Motes(2800, 700));
        Runs(new ep8_room_hub1_Component { SpawnPoints = Spawns });
    }

    void Distance()
    {
        Heavens(Door, 640, .16f, .9f);
        var scenery = Ep8Backstage.StruckScenery();
        foreach (var (i, (x, y)) in new[] { (2400, 300), (1210, 330), (300, 340) }.Index())
            Paste(x, y, Ep8Rigging.Flown(scenery[i], 70), .14f, .5f);
        Fog(380, 820, 1);
        Ray($"{Door},70 {Door},110 3000,330 3000,-60", .8f, .1f, warm: true);
        Ray($"{Door},70 {Door},110 500,300 500,-80", .8f, 0, warm: true);
    }

    void AuthorsCloth()
    {
        Outside(Ep8BackstageMoods.Gilding, () => Mass(.66f, "480,120 ~640,138 790,120 ~950,138 1100,120 1120,730 460,730", low: .96f));
        Paste(790, 112, Ep8Rigging.Batten(700), .04f);
        Paste(1150, Foot + 4, Ep8Playwright.Drafts(12, -2), .04f, .6f).UsedFrom(1290, 790).Hotspot("INT_HUB1_DRAFTS");
        Paste(1220, Foot + 8, Ep8Playwright.Drafts(5), .04f, .6f);
        Paste(1000, Foot + 8, Trunk(), .05f, .62f).UsedFrom(860, 790).Hotspot("INT_HUB1_TRUNK");
    }

    void House()
    {
        Paste(Door + 466, Foot, Ep8Rigging.Brace(390, 130), .04f);
        Paste(Door - 466, Foot, new Cut().Put(Ep8Rigging.Brace(390, 90), flip: true), .2f);
        Paste(Door - 9, Foot - 2, Ep8Backstage.UpperFront().Silhouette(), .98f);
        Outside(Moods.Dust, () => Mass(.66f, $"{Door - 390},450 {Door + 390},450 {Door + 390},{Foot} {Door - 390},{Foot}", low: .96f, Cover.Panels));
        Ray($"{Door - 380},{Foot} {Door + 380},{Foot} {Door + 780},1080 {Door - 780},1080", .7f, 0, warm: true);
        Paste(Door, Foot, Ep8Backstage.UpperFront(), .1f);
        foreach (var aside in new[] { -380, -136, 136, 380 })
            Paste(Door + aside, Foot + 2, Pilaster(760), .05f, .39f);
        Gleam(Door, 90, 420, 300, .5f, warm: true);
        Spot($"{Door - 190},30 {Door + 190},30 {Door + 190},250 {Door - 190},250").UsedFrom(Door - 200, 810).Hotspot("INT_HUB1_FRONT");
    }

    void Wings()
    {
        Murk(1600, 460, 2300, .55f);
        Paste(330, Foot, Ep8Rigging.PinRail(3, 1200), .1f, .66f).Within("260,560 400,560 400,750 260,750").UsedFrom(430, 790).Hotspot("INT_HUB1_ROPES");
        Paste(20, Foot + 10, Ep8Rigging.FlatBack(220, 900).Leaning(.06f), .03f);
        Gleam(3000, 680, 800, 700, .9f, warm: true);
        Paste(2810, 400, Ep8Backstage.Pointer("SCENERY"), .03f, .7f);
        Paste(2900, 0, Ep8Rigging.Sandbag(170), .03f);
    }

    /// <summary>He stands on a trunk, and has a shadow of the size that he thinks he is.</summary>
    void Host()
    {
        // the area lies across the whole floor, before anything can be reached
        var mark = Point(840, 790);
        Area(
            "TRG_HUB1_ARRIVAL",
            520,
            140,
            new ep8_hub1_arrival_trigger_Component
            {
                WalkToPlayw = mark,
                PlaywLookAt = mark,
                Dialog = "ep8_playw_hub1_arrival",
            }
        );
        var shadow = Hang(690, 730, People.Playwright.Draw(Ep8Playwright.Declaiming).Silhouette(), "GFX_PLAYW_SHADOW").Size(3.4f).Tone(.04f).Flip();
        shadow.Prop!.Opacity = .5f;
        Always(6, shadow.Cue.Turns(time => 1.4f * MathF.Sin(time * MathF.Tau / 6)));
        var host = Person(1000, 692, Regulars.Playwright.As("playwright", "PLAYW_HUB1_1"), Facing.Left, Ep8Playwright.Declaiming, "ACT_PLAYW_HOST");
        Group(
            "PLAYW_HUB1_1",
            host.Does(Ep8Playwright.KeepsAwake).UsedFrom(850, 790).Talks("ACT_PLAYW_HOST", "ep8_playw_hub1_host").Refuses(Ep8DockSet.ForTheAuthor),
            shadow,
            Spot("560,150 860,150 860,720 600,720").UsedFrom(700, 790).Hotspot("INT_HUB1_SHADOW")
        );
    }

    void Doorkeeper()
    {
        var closeUp = new Cut().Tone(-1).Box(-980, -560, 1960, 1120).Repeat(6, (cut, ring) => cut.Tone(.2f + ring * .12f).Oval(-260, 60, 500 - ring * 26));
        var face = Hang(960, 540, closeUp.Put(Ep8Playwright.Face(), -260, 70, .84f, -5), "GFX_DOORKEEPER").Tone(.02f).FixedToCamera().OverAll();
        face.With(new CoversSpeakers()).NotSaved().Hidden();
        face.Fades("fade_in", .6f, 0, 1).Fades("fade_out", .6f, 1, 0);
        var keeper = Bystander(Door + 270, 766, Regulars.Playwright with { Figure = Ep8Playwright.Doorkeeper }, Facing.Left, name: "INT_PLAYW_THEATRE");
        keeper.Speaks("Doorkeeper").UsedFrom(Door + 60, 790);
        Group("PLAYW_THEATRE", keeper.Hotspot(new ep8_playw_hub1_talk_Component { img = face, dialog_delay = .4f }).Refuses(Ep8DockSet.ForTheAuthor));
    }

    void Dreamer()
    {
        Paste(2540, 560, Ep8Playwright.MoonSwing().Unlit(), .04f, .8f);
        var resting = Hang(2560, 612, People.Playwright.Draw(Ep8Playwright.Nodding), "INT_PLAYW_RESTING").Size(1.15f).Tone(.02f).Flip();
        Group("PLAYW_HUB1_2", resting.UsedFrom(2330, 790).Hotspot());
    }
}
