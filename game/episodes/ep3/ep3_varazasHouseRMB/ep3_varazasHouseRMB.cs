namespace Lantern.Rooms;

/// <summary>A child in a nightshirt comes down into the dark of the parlour; by the fire stands his father with the book, and his shadow fills the wall.</summary>
public sealed class ep3_varazasHouseRMB : RoomScene
{
    static readonly Held openBook = new(() => new Cut().Accent.Shape("-36,-6 0,-14 36,-6 36,36 0,28 -36,36").Pale.Shape("-31,-1 0,-9 31,-1 31,34 0,26 -31,34"));
    static readonly Pose shut = Pose.Idle with { Nod = 4, NearHand = new(70, -54) };
    static readonly Pose reading = Pose.Idle with { Nod = 14, NearHand = new(80, -40), FarHand = new(96, -40), Holds = openBook };
    static readonly Pose clapping = reading with { Nod = -4, FarHand = new(84, -34), Holds = Held.Book };

    float sinceShut;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 690, far: .8f, near: .96f, vanishing: 1200, tone: .06f);
        Backlight(1500, 620, 1000, .1f);
        WallAlong("-9,690 1929,690", 1000, .02f, .3f, Cover.Stripes, wainscot: 120);
        Mass(.56f, "1500,690 1700,-9 540,-9 660,690", low: .8f, Cover.Stripes);
        Gleam(1150, 420, 1300, 1300, .4f);
        Paving(Ground.Boards, "-9,690 1929,690 1929,1090 -9,1090", .4f, .16f);
        Gleam(1250, 750, 1400, 220, .8f, warm: true);
        Paste(1560, 692, Ep3Memories.Chimneypiece(), .04f, .85f);
        Paste(1560, 138, Portrait(130, 2), .1f);

        // the stairs, and his mother at the top of them, listening
        Mass(.74f, "250,690 250,170 450,170 450,690", low: .5f);
        Flight("290,420 450,420", "250,690 450,690", 11, .8f, .5f);
        Paste(390, 420, Ep3People.Mother.Draw(Pose.Idle with { Nod = 16 }).Silhouette(), .46f, .5f).Flip();
        Paste(350, 690, new Cut().Box(-122, 0, 22, 540).Box(100, 0, 22, 540).Box(-136, 520, 272, 30), .02f);
        Ray("250,690 450,690 640,860 240,860", .3f, 0);

        Cut[] sinking = [.. Enumerable.Range(0, 7).Select(step => OnTheWall(step / 6f))];
        var shadow = Paste(1060, 1010, sinking[0], .26f, 2);

        Walk = "260,700 1400,700 1400,835 260,835";
        Spawn<ep3_forestOfMemories>(350, 706);
        var father = Bystander(1270, 770, Ep3Cast.varazasDad, Facing.Left, reading, "gfx_Father")
            .Does(new Move("ShutsBook", .5f, reading, clapping, shut))
            .Speaks();
        Always(1, shadow.Cue.Looks(_ => sinking[(int)(6 * Lowered(father))]));
        Flash(white: true);
        Runs(new ep3_room_varazasHouseRMB_Component { Spawpoints = Spawns, wp_varazaKid = Point(800, 780) });
        Remembered();
    }

    /// <summary>As much of his shadow as falls above the skirting.</summary>
    /// <param name="lowered">How far, up to 1, he has let the book sink.</param>
    static Cut OnTheWall(float lowered)
    {
        var pose = Pose.Reach with { Lean = 4, Nod = 14 + 6 * lowered, NearHand = new(120 - 76 * lowered, -10 - 94 * lowered) };
        return new Cut().Put(Ep3People.Father.Draw(pose).Silhouette(), flip: true).Within(-400, 160, 800, 600);
    }

    /// <summary>He shuts it, and his shadow follows.</summary>
    float Lowered(SceneObject father)
    {
        const float Seconds = .6f;
        if (father.Get<Animator>() is { } him && him.CurrentState().Hash == him.HashOf("ShutsBook"))
            sinceShut += World.Current.Step;
        return Easing.Between(sinceShut, .1f, Seconds);
    }
}
