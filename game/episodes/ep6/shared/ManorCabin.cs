namespace Lantern.Rooms;

/// <summary>A room of the manor, built like a ship's cabin.</summary>
public abstract class ManorCabin : ManorRoom
{
    /// <summary>Where the wall meets the deck.</summary>
    protected const int Deck = 700;

    protected void BelowDecks(Mood mood, float lightX, float lightY)
    {
        Mood = mood;
        Depth(back: Deck, far: .8f, near: .92f, tone: .1f);
        Backlight(lightX, lightY, 1300, .3f);
    }

    /// <summary>Planks that run along the wall, with the sheer of a hull.</summary>
    protected void Planking(float high, float low)
    {
        var w = Picture.Width;
        Mass(high, $"-9,-9 {w + 9},-9 {w + 9},{Deck} -9,{Deck}", low);
        for (var y = 40; y < Deck; y += 46)
            Shadow($"0,{y - 50} ~{w / 2},{y} {w},{y - 50} {w},{y - 47} ~{w / 2},{y + 3} 0,{y - 47}", .3f);
    }

    protected void Decking(float far, Ground ground = Ground.Boards) =>
        Paving(ground, $"0,{Deck} {Picture.Width},{Deck} {Picture.Width},1080 0,1080", far, .42f);

    /// <summary>On the wall, and as large as it was cut.</summary>
    protected ObjectBuilder Mounted(float x, float y, Cut cut, string name = "") => Hang(x, y, cut, name).Size(1 / Picture.SizeAt(Deck));

    protected ObjectBuilder CabinDoor<TRoom>(float x, params GraphComponent[] graphs)
        where TRoom : RoomScene => Stand(x, Ep6Cabins.Door()).LeadsTo<TRoom>(Ep6Cabins.Door(open: true), graphs);

    /// <summary>The deck ends so far from the sides.</summary>
    protected void WalkBetween(int left, int right) => Walk = $"{left},{Deck + 12} {right},{Deck + 12} {right},830 {left},830";
}
