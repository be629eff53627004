namespace Lantern.Rooms;

/// <summary>The temple is a foyer: a red carpet runs between huge black pillars to the portrait of its oldest subscriber.</summary>
public sealed class ep8_temple : RoomScene
{
    protected override void Build()
    {
        Mood = Ep8Temple.Foyer;
        Depth(back: 680, far: .44f, near: .54f, vanishing: 960, tone: .08f);
        Glare = .15f;
        Backlight(960, 560, 1250, .75f);
        Paste(960, 0, Playhouse.Pleats(2000, 680), .4f);
        Paving(Ground.Tiles, "0,680 1920,680 1920,1080 0,1080", .8f, .4f);
        Paste(960, 680, new Cut().Accent.Shape("-130,0 130,0 330,-400 -330,-400").Flame.Line(3, "-116,0 -300,-400").Line(3, "116,0 300,-400"), .2f);
        foreach (var side in new[] { -1, 1 })
        foreach (var (aside, foot, size, tone) in new[] { (530, 690, 1.5f, .26f), (680, 702, 2, .13f), (930, 880, 3, .03f) })
            Paste(960 + side * aside, foot, Ep8Temple.Pillar(foot / size), tone, size);
        Paste(1190, 690, Playhouse.Queue(6, 66), .04f, .6f);
        Murk(960, 440, 1300, .4f);
        Ray("-9,120 -9,330 110,830 520,800", .5f, .3f, warm: true);

        LeftEdge.UsedFrom(190, 760).LeadsTo<ep8_clearing>();
        Paste(960, 290, Ep8Rigging.Flown(Ep8Temple.Portrait(), 500), .05f, .95f);
        Spot("500,290 650,90 960,20 1270,90 1420,290 1180,600 740,600")
            .UsedFrom(720, 730)
            .Hotspot("INT_TEMPLE_BIRD")
            .Refuses(("INV_FEATHER", "FEATHER_WITH_PICTURE"));
        LitWay<ep8_templeStairs>(1650, 712, Lancet(300, 680));
        Walk = "170,716 1750,716 1750,826 170,826";
        Runs(new ep8_room_temple_Component { SpawnPoints = Spawns });
    }
}
