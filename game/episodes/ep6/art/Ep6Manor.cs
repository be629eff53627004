/*
 * Draws the fittings of the manor, many of them in two states chosen by a flag. Fountain, Root and
 * Chest make the second state by calling themselves once for the plain one and drawing the change
 * over it, so an edit to the plain picture shows in both. Lion and Statue instead move a part and
 * may add a thing they hold.
 */
namespace Lantern.Art;

/// <summary>The things of the manor that no other house has.</summary>
public static class Ep6Manor
{
    /// <param name="turn">Degrees from upright, to the left when above 0.</param>
    public static Cut Lever(float turn) =>
        new Cut().Box(-110, 0, 220, 150, 12).Put(new Cut().Lift.Box(-12, 0, 24, 260).Accent.Oval(0, 270, 30), 0, 80, turn: turn).Flame.Oval(0, 80, 22);

    /// <summary>
    /// Only the lower jaw moves. Shut, it ends at 234, just under the muzzle at 236; open, it ends
    /// at 206 and leaves a gap of 30. The key lies at 210 to 222, inside that gap, and key does not
    /// open the mouth by itself.
    /// </summary>
    public static Cut Lion(bool open = false, bool key = false)
    {
        var lion = new Cut()
            .Box(-90, 0, 180, 110)
            .Lift.Oval(-10, 170, 70, 66)
            .Oval(20, 260, 66)
            .Box(50, 236, 62, 40, 8)
            .Box(50, open ? 188 : 216, 54, 18, 6)
            .Shade.Oval(52, 280, 6);
        return key ? lion.Accent.Box(70, 210, 66, 12).Oval(136, 216, 14) : lion;
    }

    public static Cut Statue(bool looksDown, bool jar = false)
    {
        // The head is drawn from its neck at 0,0 so that it turns there. It faces right, so -60
        // tips the face downwards and 30 lifts it.
        var statue = new Cut()
            .Box(-56, 0, 112, 90)
            .Pale.Shape("-48,90 48,90 30,330 -30,330")
            .Put(new Cut().Pale.Oval(0, 36, 30, 36).Shape("26,48 50,34 26,26"), 0, 326, turn: looksDown ? -60 : 30);
        return jar ? statue.Accent.Oval(56, 250, 34, 44).Box(40, 284, 32, 24) : statue;
    }

    public static Cut Shards() => new Cut().Accent.Shape("-70,0 -30,0 -56,34").Shape("-10,0 50,0 44,38 16,20").Shape("60,0 90,0 80,18");

    /// <summary>
    /// The jet starts at 150, which is the rim of the basin (110 + 40).
    /// </summary>
    public static Cut Fountain(bool plays) =>
        plays
            ? Fountain(false).Pale.Taper(12, 3, "0,150 ~10,260 ~50,280 70,170")
            : new Cut().Box(-26, 0, 52, 110).Box(-90, 110, 180, 40, 14).Flame.Oval(0, 70, 13);

    public static Cut Root(bool dug = false) => dug ? Root().Shade.Oval(20, 6, 60, 14) : new Cut().Taper(34, 8, "-90,10 ~-30,56 ~30,34 100,4");

    public static Cut Trench() => new Cut().Tone(-1).Box(-150, 0, 300, 36, 10);

    public static Cut Spade() => new Cut().Box(-4, -130, 8, 160).Lift.Box(-20, -180, 40, 56, 6);

    public static Cut CoveredCage(bool white = false)
    {
        // The cloth goes on after the cage and hides what is behind it; white changes only its
        // colour.
        var cage = new Cut().Put(Animals.Cage());
        return (white ? cage.Pale : cage.Accent).Shape("-84,-6 -76,150 ~0,240 76,150 84,-6");
    }

    public static Cut Lady(bool askew = false) => new Cut().Put(Pictures.Portrait(210, 3), turn: askew ? 9 : 0);

    public static Cut Chest(bool open) => open ? Chest(false).Lift.Box(-110, 104, 220, 90, 10) : Furniture.Trunk();

    /// <summary>A paper officer in his frame: a man on the one side, a bird on the other.</summary>
    public static Cut Silhouette(int officer, bool bird)
    {
        var frame = new Cut().Flame.Oval(0, 220, 170, 220).Pale.Oval(0, 220, 152, 202);
        // With a bird the officer's number plays no part.
        if (bird)
            return frame.Put(Animals.Crow(), 0, 130, 1.8f);
        // The hat grows with the number and stays centred: 0 gives 80 by 14 from -40, 3 gives 116
        // by 44 from -58.
        return frame
            .Body.Oval(0, 250, 56, 68)
            .Shape("50,270 84,236 50,226")
            .Shape("-90,90 -30,190 30,190 90,90")
            .Box(-40 - officer * 6, 300, 80 + officer * 12, 14 + officer * 10);
    }
}
