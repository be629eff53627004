namespace Lantern.Rooms;

/// <summary>Four pictures at sundown: the hut on its headland, eyes behind its boarded window, the door, the crows on the roof.</summary>
public sealed class ep5_ending : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep5LateMoods.Ebb;
        Glare = 0;
        Heavens(1200, 860, .3f, .92f, stars: 60);
        Clouds(520, .66f, 2, 7);
        var flock = Hang(960, 900, Ep5Coast.Flock(), "CrowsFinal").Tone(.03f).OverPeople();
        Doorway();
        Runs(
            new ep5_room_ending_Component
            {
                IMAGE1 = Shot("IMAGE1", Ep5Coast.Headland()),
                IMAGE2 = Shot("IMAGE2", Ep5Coast.BoardedWindow()),
                IMAGE3 = Shot("IMAGE3", Ep5Coast.Doorstep()),
                IMAGE4 = Shot("IMAGE4", Ep5Coast.Ridge()),
                Zizuvuraz_Knocking = Hang(730, 1120, Knocking(0), "Zizuvuraz_Knocking").Tone(.03f).NotSaved().Loops("Idle", .5f, Knocking(0), Knocking(26)),
                Crows1 = Hang(960, 772, Ep5Coast.CrowsOnRidge(), "Crows1").Tone(.03f).NotSaved(),
                CrowsFinal = flock.State("flying", .8f, [flock.Cue.Seen(0, fade: .1f).Goes((0, 860, 1000), (.8f, 1160, 60))]),
            }
        );
    }

    /// <summary>The dark lets in a line of light, and then a doorway, with one of the crows on its sill.</summary>
    void Doorway()
    {
        const int Width = 230;
        var light = OverTheDark("GFX_DOORWAY", new Cut().Flame.Box(-Width / 2, -300, Width, 620).Put(Crow().Inked(), 0, -300, 1.6f));
        var leaf = OverTheDark("", new Cut().Box(-Width / 2 - 4, -310, Width + 8, 640), black: true);
        light.State(
            "Opens",
            4.5f,
            [light.Cue.Seen(.1f, fade: .3f), leaf.Cue.Seen(0, fade: .01f).Goes(time => new(960 + (Width + 8) * Easing.Between(time, .3f, 4), 530))]
        );
    }

    static Cut Knocking(float back) => People.Zizuvuraz.Draw(Pose.Reach with { NearHand = new(118 - back, back * .6f - 10) }).Sized(2.3f);

    ObjectBuilder Shot(string name, Cut picture) => Hang(960, 1080, picture, name).Tone(.03f).NotSaved();
}
