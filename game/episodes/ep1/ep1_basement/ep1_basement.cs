namespace Lantern.Rooms;

/// <summary>The cellar: a black stair goes down into one great vault, which narrows ring by ring to a piece of wall that is younger than the rest.</summary>
public sealed class ep1_basement : RoomScene
{
    /// <summary>Where the vaults meet the floor.</summary>
    const float Foot = 716;

    /// <summary>So many seconds into his work the light goes for a moment; then the hole is there for good.</summary>
    const float Dark = 5.5f;

    protected override void Build()
    {
        Mood = Moods.Baize;
        Depth(back: 400, far: .6f, near: .82f, vanishing: 1560, tone: .1f);
        Backlight(1560, 460, 1200, .08f);
        for (var ring = 0; ring < 6; ring++)
        {
            var radius = 1180 * MathF.Pow(.745f, ring);
            Arch(1630 - (radius - 270) * .2f, radius, 470 + (radius - 270) * .3f, .3f + ring * .125f);
        }
        Paving(Ground.Slabs, $"-20,{Foot} 1940,{Foot} 1940,1080 -20,1080", .66f, .3f);
        Murk(1450, 560, 1500, .7f);
        Gleam(900, 560, 620, 620, .6f, warm: true);
        Gleam(1500, 750, 1100, 200, .8f);
        Paste(760, 812, Ep1Cellar.PawPrints(), .12f);

        // the moon has found the crowbar
        Hang(960, 130, Grating().AtNight().Unlit());
        Outside(Moods.Moonlight, () => Ray("916,130 1004,130 1330,790 1090,790", .5f, .6f));
        At(900, 730, ManorCellar.WineBins()).Flat().Size(1.1f).Tone(.03f).UsedFrom(1100, 756).Hotspot("INT_WINE");
        At(1200, 738, Items.Crowbar().Tipped(32).Sized(1.5f), "gfx_crowbar").Flat().UsedFrom(1110, 756).PickUp("INV_CROWBAR");
        Spot("1280,752 1430,752 1430,796 1280,796").UsedFrom(1210, 784).Hotspot("INT_PAW_PRINTS");
        At(1276, 730, Barrel()).Tone(.05f).UsedFrom(1200, 770).Hotspot("INT_VINEGAR").Refuses(("INV_RAG", "RAG_WITH_VINEGAR"));
        NewWall();

        // the way down
        Ray("270,110 270,400 760,760 760,440", .3f, .06f, warm: true);
        Mass(.04f, "-20,400 290,400 " + string.Join(' ', Enumerable.Range(0, 12).Select(Step)) + " -20,760");
        for (var step = 0; step < 12; step++)
            Paste(290 + step * 36, 404 + step * 30, new Cut().Box(step == 0 ? -200 : -38, 0, step == 0 ? 204 : 42, 6), .7f);
        LitWay<ep1_baseFloorCorridor>(190, 400, DoorAjar(220, 470));

        Front(170, 1090, Cask().Muted()).Size(1.7f);
        Front(1910, 1020, Sack()).Size(2);
        Walk = "130,400 280,400 720,742 1800,742 1780,835 680,835 680,752 270,430 130,430";
        LitBy(Ep1Cast.varazaLamp);
        Runs(new ep1_room_basement_Component { SpawnPoints = Spawns });
    }

    /// <summary>Fresh mortar; what is behind it wants to be heard first.</summary>
    void NewWall()
    {
        const float size = 1.5f;
        var wall = Hang(1630, Foot, Brickwork(), "gfx_wall").Size(size).UsedFrom(1430, 760);
        wall.Hotspot("INT_WALLHOLE1").Hidden();
        wall.AcceptsItems("CMB_WALLHOLE", ("INV_CROWBAR", "WALL_WITH_CROWBAR")).Hidden();
        wall.Hotspot("INT_SILENT_WALL").TakesTurns();
        wall.AcceptsItems(
                "CMB_SILENT_WALL",
                ("INV_CROWBAR", "WALL_WITH_CROWBAR"),
                ("INV_HAMMER", "SILENT_WALL_WITH_HAMMER"),
                ("INV_CROW", "CROW_WITH_SILENT_WALL"),
                ("INV_DEAD_CROW", "CROW_WITH_SILENT_WALL")
            )
            .TakesTurns();
        Hang(1630, Foot, Brickwork(broken: true).Put(ManorCellar.Rubble(), 10, -26, .9f), "gfx_wallhole").Size(size).Hidden();
        Hang(1660, 650, Items.Knife().Tipped(-40), "INT_WALLHOLE2").Size(1.3f).UsedFrom(1540, 770).Hidden().PickUp("INV_KNIFE", "KNIFE_FOUND");
        LastBricks();
        Point(1430, 770, "RP_WALLHOLE");
        var lights = At(1630, 721, Eyes()).Flat().Cue.Seen(4.4f, Dark, .2f);
        // the third blow is heard from the graph, with all that it brings down
        During("HammersAtWall", 7, [.. Blow(1, 1), .. Blow(2, 2), .. Blow(3, 3), .. Collapse(3.1f), lights])
            .Sounds("HammersAtWall", 1, "FX_HAMMER_ON_BRICK")
            .Sounds("HammersAtWall", 2, "FX_HAMMER_ON_BRICK");
        Cut[] leaps = [Leap(190, 12), Leap(90, -14), Leap(0, 0), Leap(60, 10), Leap(0, -8), Leap(50, 10)];
        At(1630, 720, Eyes(), "CAT_ATTACK").Flat().OverPeople().Hidden().Moves("CatAttack", 1.3f, -1900, 110, frames: leaps);
        At(1840, 770, MasonsLeavings()).Size(.8f).UsedFrom(1730, 790).Hotspot("INT_BUCKET");
    }

    /// <summary>They have held on above the hole, and go one after the other.</summary>
    void LastBricks()
    {
        const int pictures = 72;
        const float seconds = 2.4f;
        Cut[] falling = [.. Enumerable.Range(0, pictures + 1).Select(picture => Falling(picture * seconds / pictures))];
        var bricks = Hang(1630, Foot, falling[0], "GFX_LAST_BRICKS").TrueSize().Hidden();
        bricks.States(("Hang", falling[0]), ("Lie", falling[^1]));
        bricks
            .State("Fall", seconds, [bricks.Cue.Looks(time => falling[Math.Min((int)(time * pictures / seconds), pictures)])])
            .Then("Fall", "Lie")
            .Sounds("Fall", 1.1f, "FX_HAMMER_ON_BRICK")
            .Sounds("Fall", 2.1f, "FX_HAMMER_ON_BRICK");

        static Cut Falling(float time) => Fallen(Fallen(Fallen(new(), time - .6f, -38, 248, -50), time - .8f, 76, 236, 40), time - 1.6f, 20, 248, -150);

        static Cut Fallen(Cut bricks, float time, float x, float y, float aside)
        {
            var part = Math.Clamp(time * 2, 0, 1);
            var turn = 12 * Easing.Between(time, -.5f, 0) + 160 * MathF.Sign(aside) * part;
            return bricks.Put(LooseBrick(), x + aside * part, y - 290 * part * part, .9f, turn);
        }
    }

    /// <summary>What was over the hole comes after.</summary>
    IEnumerable<Cue> Collapse(float at)
    {
        for (var i = 0; i < 18; i++)
        {
            var (x, from, start, spin) = (1538 + i * 67 % 186, 400 + i * 43 % 170, at + i * .06f, 290 + i * 29 % 40);
            yield return Hang(x, from, LooseBrick())
                .Size(1.4f)
                .Cue.Seen(start, Dark, .01f)
                .Goes(time => new(x, MathF.Min(from + 900 * Fallen(time) * Fallen(time), 716 + i % 3 * 9)))
                .Turns(time => spin * Fallen(time));

            float Fallen(float time) => Math.Clamp(time - start, 0, .6f);
        }
    }

    /// <summary>Bricks leave the wall.</summary>
    IEnumerable<Cue> Blow(int number, float at)
    {
        yield return Hang(1630, Foot, Ep1Cellar.KnockedOut(number)).Size(1.5f).Cue.Seen(at, Dark, .01f);
        for (var i = 0; i < number * 2; i++)
        {
            var (speed, spin, floor) = (-90 - 70 * i, 300 - 170 * i, 764 + i * 12);
            yield return Hang(1574, 560, LooseBrick())
                .Size(1.4f)
                .OverPeople()
                .Cue.Seen(at, Dark, .01f)
                .Goes(time => new(1574 + speed * Flown(time), MathF.Min(560 - 130 * Flown(time) + 1100 * Flown(time) * Flown(time), floor)))
                .Turns(time => spin * Flown(time));
        }

        float Flown(float time) => Math.Clamp(time - at, 0, .55f);
    }

    /// <param name="spring">The line from which its curve rises.</param>
    void Arch(float x, float radius, float spring, float tone)
    {
        var (left, right, part) = (x - radius, x + radius, radius * .707f);
        var curve = $"~{x - part},{spring - part} ~{x},{spring - radius} ~{x + part},{spring - part}";
        Mass(tone - .1f, $"{left},{Foot + 80} ~{left},{spring} {curve} ~{right},{spring} {right},{Foot + 80}", tone + .06f, Cover.Stone);
        Paste(x, spring, Voussoirs(radius - 14, radius * .07f + 16, 25), tone - .2f);
    }

    static string Step(int step) => $"{290 + step * 36},{430 + step * 30} {326 + step * 36},{430 + step * 30}";

    /// <summary>All that is seen of her in the hole.</summary>
    static Cut Eyes() => new Cut().Put(Cat().Inked(), -10, 90, 1.9f).Lamp(0, 200, 60);

    static Cut Leap(float height, float turn) => new Cut().Put(LeapingCat().Inked(), 0, height, 1.6f, -turn, flip: true);
}
