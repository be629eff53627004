namespace Lantern.Rooms;

/// <summary>The vault under the theatre: one fire on the floor makes five giants of the chorus, and they lean over an empty chair.</summary>
public sealed class ep0_startoptions : RiteRoom
{
    const float FireX = 1130;
    const float WallFoot = 670;

    ObjectBuilder shadows = null!;

    protected override void Build()
    {
        Mood = Ep0Moods.Firelight;
        Depth(back: WallFoot, far: .52f, near: .72f, vanishing: FireX, tone: .06f);
        Backlight(FireX, 680, 1200, .1f);
        Vault();
        WayDown();
        FarRite(250, WallFoot);
        Fire();

        Chorus(1450, 724, "SCN_CHORUS_RITUAL", ("Chorus 1", Pose.Talk), ("Chorus 2", pointing), ("Chorus 4", bowed), ("Chorus 5", hushing));
        At(880, 716, Chair()).Tone(.02f);

        Walk = "560,690 1220,690 1260,770 1700,770 1700,835 480,835";
        Spawn<general_extras>(700, 770);
        Runs(new ep0_room_ceremony_Component { Spawn_Points = Spawns, CHORUS_FLOATING_TEXT = Text(960, 970, 54, autohide: true) });
    }

    protected override Cue[] Accompany(Pose gesture)
    {
        var thrown = Ep0People.Shadows(gesture);
        return [shadows.Cue.Looks(_ => thrown)];
    }

    /// <summary>Ring within ring, each nearer the fire and brighter.</summary>
    void Vault()
    {
        Mass(.08f, Arch(860), low: .26f, Cover.Stone);
        Mass(.2f, Arch(770), low: .5f, Cover.Stone);
        Mass(.56f, Arch(690), low: .9f, Cover.Stone);
        Paste(1190, WallFoot, Voussoirs(690, 60, 39), .3f);
        Paving(Ground.Slabs, $"0,{WallFoot} 1920,{WallFoot} 1920,1080 0,1080", .36f, .14f);
        Ray($"500,{WallFoot} 1880,{WallFoot} 2100,900 280,900", .55f, .05f);
        Gleam(FireX, 640, 1200, 760, .8f, warm: true);
        Murk(FireX, 560, 1250, .8f);
    }

    /// <summary>The stair from the trap in the stage, with a little of the night on it.</summary>
    void WayDown()
    {
        Outside(Moods.Moonlight, () =>
        {
            Ray("30,-9 230,-9 560,690 170,690", .5f, 0);
            Gleam(130, 0, 500, 400, .5f);
        });
        Paste(560, WallFoot + 6, Ep0Rite.Stair(), .02f).Flip();
    }

    /// <summary>Seen for three seconds only: the rite to come, far away through an arch.</summary>
    void FarRite(float x, float y)
    {
        Paste(x - 90, y, Ep0Rite.Passage(lit: false), .1f);
        var size = 1 / Picture.SizeAt(WallFoot);
        Hang(x - 90, y, Ep0Rite.Passage(lit: true), "FOCO_RITUALFAR").Size(size).Tone(.3f);
        Hang(x - 90, y - 22, Ep0People.Chorus(raised).Sized(.2f), "SCN_RITUALFAR").Size(size).Tone(.1f);
    }

    void Fire()
    {
        shadows = Paste(1230, WallFoot, Ep0People.Shadows(Pose.Idle), .16f);
        shadows.Prop!.Opacity = .72f;
        Always(MathF.Tau, shadows.Cue.Grows(time => 1 + .008f * MathF.Sin(time * 7) + .012f * MathF.Sin(time * 3)));

        var fire = At(FireX, 770, Ep0Rite.Bonfire(0)).Tone(.02f).Loops("Idle", .6f, [.. Enumerable.Range(0, 5).Select(Ep0Rite.Bonfire)]);
        fire.Prop!.HasShadow = false;
        Particles(FireX, 660, Weather.Sparks(420));

        // before there is light, somebody blows on the embers
        var embers = OverTheDark("", new Cut().Flame.Repeat(7, (glow, i) => glow.Oval(i * 17 - 51, i * 5 % 9, 8 - i % 3 * 2)));
        AtFirst(
            4,
            embers
                .Cue.Fades(time => Easing.Between(time, .3f, 3.4f) * (.5f + .4f * MathF.Sin(time * 5)) * (1 - Easing.Between(time, 3.4f, 4)))
                .Goes(_ => new(FireX, 760))
        );
    }

    static string Arch(float radius) =>
        string.Join(
            ' ',
            Enumerable.Range(0, 41).Select(i => $"{1190 - radius * MathF.Cos(i * MathF.PI / 40):0},{WallFoot - radius * MathF.Sin(i * MathF.PI / 40):0}")
        );
}
