using static Lantern.Platform.Scripting.StdSendCustomEvent;

namespace Lantern.Tests;

public sealed class Ep3MarketSellerTests
{
    public Ep3MarketSellerTests() => TestWorld.Open();

    /// <summary>Told so while he waits or while his words are shown; told twice to begin, he still cries once at a time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void A_seller_cries_until_he_is_told_to_stop(float seconds)
    {
        World.Current.LoadScene("ep3_marketStreet");
        World.Current.Run(seconds);
        Tell("STOP_MARKET1_FLOATING_TEXT");
        Assert.Equal(0, Cries());
        Tell("MARKET1_FLOATING_TEXT");
        Tell("MARKET1_FLOATING_TEXT");
        Assert.InRange(Cries(), 8, 12);
    }

    static void Tell(string name) => new StdSendCustomEvent().In(name, SendGroup.All, World.Current.Roots[0]);

    /// <summary>Within a minute: each takes two seconds, and three to five pass before the next.</summary>
    static int Cries()
    {
        var text = World.Current.Find<FloatingText>()!;
        var (cries, cried) = (0, true);
        for (var frame = 0; frame < 3600; frame++)
        {
            World.Current.Frame();
            var isHeard = text.Visible;
            cries += isHeard && !cried ? 1 : 0;
            cried = isHeard;
        }
        return cries;
    }
}
