namespace Lantern.Rooms;

/// <summary>The highest box of the theatre juts out over the clouds, before a vast moon out of which the great bird comes.</summary>
public sealed class ep8_templeTop : RoomScene
{
    const float PerchX = 1200;
    const float PerchY = 622;
    const float BirdSize = .8f;
    const float Lands = 2.2f;

    protected override void Build()
    {
        Mood = Ep8Temple.Gods;
        Depth(back: 740, far: .46f, near: .5f, tone: .06f);
        Glare = 0;
        PaintSky();
        Paste(PerchX, 742, Ep8Temple.Rail(1300, 160 * BirdSize), .04f)
            .UsedFrom(900, 764)
            .Hotspot("INT_TOP_PERCH")
            .Refuses(("INV_FEATHER", "FEATHER_WITH_PERCH"));
        LeftEdge.LeadsTo<ep8_templeStairs>();
        Walk = "60,752 1760,752 1760,810 60,810";

        // he turns to the right for the bird
        var bird = GreatBird();
        var door = Stand(330, Curtained(320, 600), "DOOR_TEMPLETOP_BOX");
        door.LeadsTo<ep8_templeStairs>(null, new ep8_templeTop_door_Component { RallyPointCTS = Point(700, 780), SimurgAnimObj = bird }).StandsOpen();
        door.AcceptsItems("CMB_TEMPLETOP_BOX", ("INV_FEATHER", "TEMPLETOP_FEATHER"));

        WingsOverhead();

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_templeTop_Component { SpawnPoints = Spawns });
    }

    void PaintSky()
    {
        Heavens(PerchX, 400, .1f, .55f, stars: 160);
        Gleam(PerchX, 380, 1700, 1300, .6f);
        Paste(PerchX, 400, new Cut().Oval(0, 0, 380).Tone(-.05f).Oval(-170, 130, 84, 70).Oval(150, -60, 110, 96).Oval(60, 220, 44).Oval(-120, -130, 36), 1);
        Billows(.7f, "300,760 420,600 700,570 900,650 1400,660 1620,560 1980,480 1980,760", low: .84f, puff: 44);
        Billows(.46f, "300,760 500,670 800,710 1500,720 1740,640 1980,610 1980,760", low: .6f, puff: 36);
        Paving(Ground.Boards, "0,740 1920,740 1920,1080 0,1080", .72f, .26f);
        Shadow(PerchX, 742, Ep8Temple.Rail(1300, 0), 1, -.8f, depth: .5f);
        Mass(.14f, "-9,-9 470,-9 470,742 -9,742", low: .6f, Cover.Panels);
        Paste(150, 470, Sconce(), .05f, .8f);
        Paste(500, 744, Ep8Temple.Pillar(520), .05f, 1.44f);
        Paste(230, -10, Pelmet(640, 4), .05f);
    }

    /// <summary>Before anybody sees the bird, its shadow goes over the moon, the rail and the boards.</summary>
    void WingsOverhead()
    {
        Cut[] beats = [.. Enumerable.Range(0, 8).Select(i => Spread(.86f + .14f * MathF.Cos(i * MathF.PI / 4)))];
        var shadow = Hang(960, 420, beats[0]).Size(14).Tone(.03f).OverPeople();
        shadow.Prop!.Edge = 0;
        Point(0, 0, "GFX_WINGS_OVERHEAD")
            .NotSaved()
            .State("Pass", 3.2f, [shadow.Cue.Seen(0).Fades(_ => .5f).Looks(time => Cue.InTurn(beats, time * 10)).Goes((0, -900, 300), (3.2f, 2900, 560))]);
    }

    /// <summary>From below, with a wing on either side.</summary>
    static Cut Spread(float wings) => new Cut().Put(FlyingCrow(wings)).Put(FlyingCrow(-wings)).Fuse().Silhouette();

    /// <summary>It comes out of the moon, takes its seat with open wings, and looks at him until there is nothing but its eye.</summary>
    ObjectBuilder GreatBird()
    {
        Cue[] wings = [Wing(-1), Wing(1)];
        var body = Paste(PerchX, PerchY, Ep8GreatBird.Body(), .03f, BirdSize);
        var eye = Paste(960, 540, Ep8GreatBird.Eye(), .03f).OverAll();
        var looks = eye
            .Cue.Seen(4.2f, fade: .25f)
            .Goes((4.2f, PerchX - 20, 174), (5.2f, 960, 520))
            .Grows(time => .05f + 2.1f * MathF.Pow(Easing.Between(time, 4.2f, 5.6f), 2));
        return body.State("simurg-anim", 6.2f, [.. wings, Flies(body, 0, 0), looks]);
    }

    Cue Wing(int side)
    {
        var wing = Paste(PerchX, PerchY, Ep8GreatBird.Wing(left: side < 0), .03f, BirdSize);
        return Flies(wing, side * Ep8GreatBird.Shoulder.X, Ep8GreatBird.Shoulder.Y)
            .Turns(time => side * MathF.Sin((time - Lands) * 7) * (3 + 30 * (1 - Easing.Between(time, Lands - .4f, Lands + .8f))));
    }

    /// <summary>A part that is joined to the bird so far aside and up from its feet.</summary>
    static Cue Flies(ObjectBuilder part, float aside, float up) =>
        part.Cue.Seen(0).Grows(Nearness).Goes(time => new(PerchX + aside * BirdSize * Nearness(time), 330 + (PerchY - 330 - up * BirdSize) * Nearness(time)));

    static float Nearness(float time) => .06f + .94f * MathF.Pow(Easing.Between(time, 0, Lands), 2);
}
