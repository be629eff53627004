namespace Lantern.Rooms;

/// <summary>A memory: the man keeps his chair by the fire, but his shadow kneels to the boy. Light comes from the sickroom's door.</summary>
public sealed class ep8_f2LivingRoom : Ep8Film
{
    static readonly Pose sitting = Pose.Seated with { Lean = 14, Nod = 10 };

    protected override void Build()
    {
        Depth(back: 620, far: .7f, near: 1.05f, vanishing: 1300, tone: .1f);
        Backlight(500, 620, 1000, .1f);
        Paving(Ground.Boards, "1400,620 1980,820 1980,1080 -60,1080 -60,740", .56f, .26f, turn: -30);
        var lit = WallAlong("1400,620 -60,740", 1000, .9f, .5f, Cover.Paper, wainscot: 120);
        var dark = WallAlong("1400,620 1980,820", 1000, .24f, .06f, Cover.Paper, wainscot: 120);
        Rug(980, 770, 800, 110);
        Gleam(560, 720, 1000, 300, .6f, warm: true);
        Murk(850, 450, 1150, .9f);
        Hang(lit, .78f, 0, Fireplace().Sized(1.2f));
        Cut[] flames = [.. Enumerable.Range(0, 5).Select(moment => Slanted(lit, .78f, 0, Blaze(moment).Sized(1.2f)))];
        Always(1, Hang(lit, .78f, 0, Blaze().Sized(1.2f)).Cue.Cycles(5, flames));
        Hang(lit, .78f, 480, Portrait(150, 2));
        FathersShadow();
        Ray("1620,700 1720,730 1500,900 1200,860", .6f, 0, warm: true);
        Hang(dark, .5f, 0, DoorAjar(240, 520));
        At(1290, 756, Armchair()).Flip();
        Bystander(1270, 760, Regulars.Rirevezer, Facing.Left, sitting).Speaks();
        Bystander(700, 770, Regulars.Roro).Speaks();
        AtFirst(CrowsPass, CrowsOverTheWhite());
        CrowsOnTheWayBack();
        Runs(new ep8_f2LivingRoom_Component());
        Remembered();
    }

    /// <summary>It sits as he does, until it is too much for it.</summary>
    void FathersShadow()
    {
        Cut[] going = [.. Enumerable.Range(0, 7).Select(step => People.Rirevezer.Draw(Pose.Mix(sitting, Pose.Praying, step / 6f)).Silhouette())];
        var shadow = Hang(980, 650, going[0], "GFX_FATHERS_SHADOW").Size(2.1f).Tone(.24f).Flip().NotSaved();
        (shadow.Prop!.Edge, shadow.Prop.Opacity) = (0, .8f);
        shadow.State("Kneels", 1.6f, going);
    }
}
