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
        var headland = Shot("IMAGE1", Ep5Coast.Headland());
        Climbs(headland, People.Zizuvuraz, 850, 706);
        Climbs(headland, People.Rizadavu, 690, 753);
        var window = Shot("IMAGE2", Ep5Coast.BoardedWindow());
        var lids = Hang(810, 518, Ep5Coast.Lids()).Tone(.03f);
        Always(2.2f, lids.Cue.Fades(time => time is > 1 and < 1.18f ? Cue.Opacity(window) : 0));
        var doorstep = Shot("IMAGE3", Ep5Coast.Doorstep());
        AtFirst(60, Hang(330, 1130, People.Rizadavu.Draw(Pose.Idle).Sized(2.2f)).Tone(.03f).Cue.SeenWith(doorstep));
        Runs(
            new ep5_room_ending_Component
            {
                IMAGE1 = headland,
                IMAGE2 = window,
                IMAGE3 = doorstep,
                IMAGE4 = Shot("IMAGE4", Ep5Coast.Ridge()),
                Zizuvuraz_Knocking = Hang(730, 1120, Knocking(0), "Zizuvuraz_Knocking").Tone(.03f).NotSaved().Loops("Idle", .5f, Knocking(0), Knocking(26)),
                Crows1 = Hang(960, 772, Ep5Coast.CrowsOnRidge(), "Crows1")
                    .Tone(.03f)
                    .NotSaved()
                    .Loops("Idle", 1.4f, [.. new[] { 4, 1, 0, 3, 2 }.Select(Ep5Coast.CrowsOnRidge)]),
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

    void Climbs(ObjectBuilder headland, Figure who, float x, float y)
    {
        Cut[] steps = [.. Enumerable.Range(0, 8).Select(step => who.Draw(Pose.Walk(step / 8f)).Sized(.36f))];
        var walker = Hang(x, y, steps[0]).Tone(.03f);
        AtFirst(60, walker.Cue.SeenWith(headland).Cycles(9, steps).Goes(time => new(x + time * 30, y - time * 7)));
    }

    static Cut Knocking(float back) => People.Zizuvuraz.Draw(Pose.Reach with { NearHand = new(118 - back, back * .6f - 10) }).Sized(2.3f);

    ObjectBuilder Shot(string name, Cut picture) => Hang(960, 1080, picture, name).Tone(.03f).NotSaved();
}
