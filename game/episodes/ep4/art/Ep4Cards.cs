namespace Lantern.Art;

/// <summary>The chapter's emblem, and the three pictures that the grave gives back.</summary>
public static class Ep4Cards
{
    /// <summary>A longcase clock before the moon.</summary>
    public static Cut Chapter() => Emblems.Vignette(Clock().Sized(.7f));

    /// <summary>The father shows the child the stars.</summary>
    public static Cut Stargazing() =>
        Flashback(
            new Cut().Put(Father(Pose.Reach with { Nod = -20, NearHand = new(90, 70) }), -90).Put(People.Boy.Draw(Pose.Idle with { Nod = -20 }), 70, 0, .7f)
        );

    /// <summary>He digs with the flour scoop.</summary>
    public static Cut Digging() => Flashback(new Cut().Put(Father(Pose.Crouch), -110).Put(Ep4Finds.Scoop(), 10, 0, .7f).Put(Casket(), 170, 0, .2f));

    /// <summary>He kneels by the open box.</summary>
    public static Cut TuckingIn() => Flashback(new Cut().Put(Father(Pose.Kneeling with { Nod = 26 }), -110).Put(Casket(open: true), 100, 0, .24f));

    static Cut Father(Pose pose) => People.Rirevezer.Draw(pose);

    static Cut Flashback(Cut scene) => new Cut().Pale.Oval(0, 0, 620, 440).Put(scene, 0, -240);
}
