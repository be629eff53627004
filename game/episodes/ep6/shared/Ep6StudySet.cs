/*
 * Builds the walled-up study for scenes that show it by day or in the evening. Hold paints the
 * whole room from the back wall forward and sets the walking area; Officers and WritingDesk then
 * add what can be placed separately. The evening flag darkens the planks, narrows the murk's reach
 * and adds a reader's shadow.
 */
namespace Lantern.Rooms;

/// <summary>The walled-up study: a red hold between ribs, in which thirty years of paper have drifted into a wave over the desk.</summary>
public abstract class Ep6StudySet : ManorCabin
{
    protected const int ShutterX = 950;

    protected void Hold(bool evening)
    {
        BelowDecks(Ep6CabinMoods.Study, 1500, 440);
        Planking(evening ? .24f : .42f, evening ? .5f : .74f);
        Decking(.7f);
        Gleam(1330, 480, 1100, 800, .85f, warm: true);
        Gleam(1330, 480, 800, 700, .6f);
        // The reader is present only as this enlarged, leaning shadow on the wall; no figure is
        // placed for him here.
        if (evening)
            Shadow(1040, Deck, Regulars.Rizadavu.Figure.Draw(Pose.Reading), 1.7f, 1.6f, lean: -.12f, depth: .7f);
        Gleam(1350, 760, 1000, 170, .7f, warm: true);
        Paste(1230, Deck + 4, Ep6Study.Drift(720, 520, 3), .04f);
        Paste(800, Deck + 4, Ep6Study.Drift(470, 130, 5), .02f).Flip();
        Paste(330, 90, Ep6Study.DryingLine(760, 90, 10), .04f);
        Paste(1950, 330, Ep6Study.Crest(), .04f);
        Murk(1200, 450, evening ? 1100 : 1600, .8f);
        Paste(340, Deck + 10, Ep6Cabins.Rib(420), .03f);
        Paste(1910, Deck + 60, Ep6Cabins.Rib(380, 820), .02f).Flip();
        Paste(1470, 0, Ep6Cabins.Lantern(270), .04f);
        // Four short drops hang from the wire at 40, 140, 240 and 340, before it turns down at
        // 520.
        Paste(430, 290, new Cut().Line(3, "0,0 520,0 520,-80").Ring(520, -8, 10, 4).Repeat(4, (wire, i) => wire.Box(39 + i * 100, -30, 2, 30)), .03f);
        WalkBetween(120, 1780);
    }

    /// <summary>As he has turned them on the closer look.</summary>
    protected ObjectBuilder[] Officers() => [.. Enumerable.Range(1, 4).Select(Officer)];

    /// <summary>
    /// Takes 1 to 4 and hangs the pictures 100 apart, from x 470 to 770. Silhouette counts from 0,
    /// hence the minus one, while the object's name keeps the number, as in GFX_PICTURE1.
    /// </summary>
    ObjectBuilder Officer(int number)
    {
        var (man, bird) = (Look(bird: false), Look(bird: true));
        return Mounted(370 + number * 100, 436, man, $"GFX_PICTURE{number}").ShowsOfficer(number, man, bird);

        Cut Look(bool bird) => new Cut().Put(Ep6Study.Silhouette(number - 1, bird), size: .3f);
    }

    protected ObjectBuilder WritingDesk() =>
        At(1600, 730, Desk().Put(Ep6Study.Drift(150, 50, 8), 20, 170, .8f).Pale.Taper(3, 12, "-120,176 ~-112,220 -90,256").Body.Box(-134, 166, 28, 22, 5));
}
