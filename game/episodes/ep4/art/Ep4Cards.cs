namespace Lantern.Art;

/// <summary>The chapter's emblem, and the three pictures that the grave gives back.</summary>
public static class Ep4Cards
{
    /// <summary>The house, small enough for a mantelpiece.</summary>
    public static Cut Chapter() => Emblems.Vignette(new Cut().Put(Ep4House.Afar(), -30, 0, .31f));

    /// <summary>The father shows the child the stars.</summary>
    public static Cut Stargazing() =>
        Flashback(
            Father(Pose.Kneeling with { Nod = -22, NearHand = new(104, 76) }, -200)
                .Put(Ep4Grave.Child(), -10)
                .Repeat(9, (cut, i) => cut.Put(new Cut().Inlay(Ep4Grave.Star(9 + i * 5 % 11)), -100 + i * 48, 300 + i * 53 % 130))
        );

    /// <summary>He digs with the flour scoop.</summary>
    public static Cut Digging() =>
        Flashback(
            Father(Pose.Crouch with { Nod = 24 }, -190)
                .Put(Ep4Finds.Scoop().Silhouette(), -86, 110, .8f, -110)
                .Shape("-20,0 ~40,50 ~90,40 130,0")
                .Put(Ep4Grave.Box(), 230, 0, .2f)
                .Put(Bough(480, 4, leaves: true), 500, 370, turn: -6, flip: true)
        );

    /// <summary>He kneels by the open box, and reads to it.</summary>
    public static Cut TuckingIn() =>
        Flashback(
            Father(Pose.Kneeling with { Nod = 26, NearHand = new(70, -50), Holds = Held.Book }, -130)
                .Box(10, 0, 210, 80)
                .Line(14, "220,80 270,270")
                .Put(Items.Lantern().Unlit(), -310)
        );

    static Cut Father(Pose pose, float x) => new Cut().Put(People.Rirevezer.Draw(pose).Silhouette(), x);

    /// <summary>Black on gold, in an oval like the lid of a locket.</summary>
    static Cut Flashback(Cut scene) =>
        new Cut()
            .Flame.Oval(0, 0, 640, 460)
            .Repeat(3, (cut, i) => cut.Shade.Ring(0, 0, 640, 60 + i * 70, 460))
            .Tone(-1)
            .Shape("-700,-330 ~-400,-256 ~0,-244 ~400,-256 700,-330 700,-500 -700,-500")
            .Put(scene, 0, -250, 1.25f)
            .Flame.Ring(0, 0, 660, 5, 480);
}
