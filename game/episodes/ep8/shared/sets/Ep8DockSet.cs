/*
 * Paints a dark scene dock and three theatre sets, which a room places by the x of their middle.
 * HouseSet, SeaSet and ForestSet each give Cloth an outline, a mood and an action that paints the
 * scene within it; Cloth then throws the light of that mood on the floor in front. What stands
 * before a cloth but shares its light goes through Outside. DarkDock sets the mood of the room and
 * lays the boards on which that light falls.
 */
namespace Lantern.Rooms;

/// <summary>The playwright's three sets as they stand in the scene dock, each lit in a colour of its own. Each is 840 wide.</summary>
public abstract class Ep8DockSet : RoomScene
{
    /// <summary>
    /// The height at which the cloths end and the boards begin. The outlines, the braces and the
    /// light on the floor are all measured from it.
    /// </summary>
    protected const int Foot = 710;

    /// <summary>What a visitor shows to the author, as whomever he finds him. The poster is the first.</summary>
    public static readonly (string Item, string Thought)[] ForTheAuthor =
    [
        ("INV_POSTER", "POSTER_WITH_AUTHOR"),
        ("INV_JAW", "JAW_WITH_AUTHOR"),
        ("INV_FEATHER", "FEATHER_WITH_AUTHOR"),
        ("INV_MASKPIECE1", "PIECE_WITH_AUTHOR"),
        ("INV_MASKPIECE2", "PIECE_WITH_AUTHOR"),
        ("INV_MASKPIECE3", "PIECE_WITH_AUTHOR"),
    ];

    protected void DarkDock()
    {
        Mood = Ep8BackstageMoods.Dock;
        Depth(Foot, far: .6f, near: .7f, tone: .06f);
        (Glare, Haze) = (.12f, .02f);
        Backlight(Picture.Width / 2f, 420, Picture.Width, .34f);
        Paving(Ground.Boards, $"-40,{Foot} {Picture.Width + 40},{Foot} {Picture.Width + 40},1080 -40,1080", .46f, .24f);
    }

    protected void HouseSet(int x)
    {
        var cloth = $"{x - 400},110 {x + 400},110 {x + 420},{Foot} {x - 420},{Foot}";
        Cloth(x, 110, cloth, Ep8HouseMoods.Amber, () =>
        {
            Paste(x + 280, 250, Ep8HouseFlats.TinMoon(74), .2f);
            Paste(x - 270, 240, Ep8HouseFlats.Cloud(200), .5f);
            Hill(.74f, $"{x - 430},580 ~{x},620 {x + 430},570");
        });
        Paste(x, 106, Ep8Rigging.Batten(880), .03f);
        Paste(x - 360, Foot, Ep8Rigging.Brace(300, 110), .03f, .8f).Flip();
        Outside(Ep8HouseMoods.Amber, () => Paste(x - 100, Foot - 54, ManorGrounds.NearManor().Unlit(), .46f, .9f));
        Gleam(x + 60, Foot - 40, 760, 520, .7f, warm: true);
    }

    protected void SeaSet(int x)
    {
        // Flames sit on the ring of radius 414 at steps of 10 degrees, and 36 of them close the
        // circle.
        var hoop = new Cut().Ring(0, 0, 414, 16).Repeat(36, (cut, i) => cut.Put(new Cut().Flame.Oval(0, 414, 4), turn: i * 10));
        // Forty-one points run from -39 to 219 degrees, which leaves the circle open below. At
        // both ends the sine is about -.63, so y is 452 + 258 = 710, just at Foot; at 90 degrees
        // it is 42. A new radius or centre needs new angles.
        var round = Enumerable.Range(0, 41).Select(i => float.DegreesToRadians(-39 + i * 6.45f));
        Cloth(x, 40, string.Join(' ', round.Select(at => $"{x + 410 * MathF.Cos(at)},{452 - 410 * MathF.Sin(at)}")), Ep8BackstageMoods.Sea, () =>
        {
            Paste(x + 150, 230, Ep8HouseFlats.TinMoon(96), .2f);
            Paste(x - 250, 520, Lighthouse().Unlit(), .4f, .32f);
            Paste(x + 190, 500, new Cut().Put(Ship().Unlit(), turn: 8), .3f, .34f);
            // Nearer rows lie lower and have fewer but larger breakers: 16 at size .5 in the
            // first, 10 at .89 in the last. Odd rows are moved by 50, so that the crests don't
            // line up.
            for (var row = 0; row < 4; row++)
                Paste(x + row % 2 * 50, 530 + row * 54, Ep8Backstage.Breakers(16 - row * 2, .5f + row * .13f), .56f + row * .06f);
        });
        // The hoop reaches down to 866, past the floor line, so it is cut off at Foot like the
        // cloth.
        Inset(x, Foot / 2f, 0, $"{x - 440},0 {x + 440},0 {x + 440},{Foot} {x - 440},{Foot}", () => Paste(x, 452, hoop, .03f));
    }

    protected void ForestSet(int x)
    {
        // The knots marked ~ are smooth and round the shoulders; the one at the top is not, which
        // gives the arch its point.
        var arch = $"{x - 420},{Foot} {x - 420},420 ~{x - 290},170 {x},30 ~{x + 290},170 {x + 420},420 {x + 420},{Foot}";
        Cloth(x, 30, arch, Ep8BackstageMoods.Forest, () =>
        {
            Paste(x, Foot, Grove(840, 12, 12, 1, 0), .7f);
            Paste(x + 130, 640, Stag(), .48f, .4f).Flip();
            Hill(.8f, $"{x - 430},620 ~{x},640 {x + 430},610");
            Paste(x + 420, 200, Bough(300, 2, leaves: true), .2f).Flip();
            Paste(x + 10, Foot, Bole(34, 760, 3, 4, leaves: true), .42f);
        });
        Outside(Ep8BackstageMoods.Forest, () =>
        {
            Paste(x - 410, Foot + 4, Bole(54, 800, 4, 0), .14f);
            Paste(x + 410, Foot + 4, Bole(64, 800, 11, 0), .14f);
        });
        Paste(x + 430, Foot, Ep8Rigging.Brace(380, 110), .4f, .8f);
    }

    /// <summary>A back cloth that is lit from below, and its light on the boards.</summary>
    void Cloth(int x, float top, string outline, Mood mood, Action paint)
    {
        Inset(x, (top + Foot) / 2, 0, outline, () =>
        {
            Mood = mood;
            Mass(.5f, $"{x - 440},0 {x + 440},0 {x + 440},{Foot + 9} {x - 440},{Foot + 9}", low: 1);
            paint();
        });
        Outside(mood, () => Mass(.8f, $"{x - 380},{Foot} {x + 400},{Foot} {x + 461},850 {x - 433},850", low: .02f));
        // The gaps between boards are 76 apart at the foot of the cloth and 104 apart at 900, so
        // the lines spread towards the viewer.
        for (var board = -4; board <= 5; board++)
            Shadow($"{x + board * 76},{Foot} {x + board * 76 + 2},{Foot} {x + board * 104 + 3},900 {x + board * 104},900", .4f);
    }
}
