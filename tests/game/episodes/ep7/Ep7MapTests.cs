namespace Lantern.Tests;

public sealed class Ep7MapTests : IDisposable
{
    static readonly string[] places = ["VILLAGE", "MANOR", "HOLEHILL", "BURNTHOUSEEXT", "LIGHTHOUSE", "RUINS"];

    readonly Robot player = new(Device.Mouse);

    public Ep7MapTests()
    {
        player.Begin("ep7_map");
        player.Enter("ep7_map");
    }

    static GameManager Game => GameManager.Instance;

    IEnumerable<string> Offered => places.Where(place => player.Sees("DOOR_MAP_" + place));

    static IEnumerable<string> Labelled =>
        places.Where(place => World.Current.Find("DOOR_MAP_" + place)!.Get<FloatingText>() is { Enabled: true, Visible: true, TextColor.A: 1 });

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("EP7_MANOR", "MANOR", "ep7_quay", "ep7_parlour")]
    [InlineData("EP7_BURNTHOUSE", "BURNTHOUSEEXT", "ep7_rocksHill", "ep7_burntHouseExt")]
    [InlineData("EP7_LIGHTHOUSE", "LIGHTHOUSE", "ep7_ravine", "ep7_lightHouseExt")]
    [InlineData("EP7_RUINS", "RUINS", "ep7_brewery", "ep7_gateHill")]
    public void A_place_that_was_drawn_in_stays_on_the_map(string token, string place, string sender, string behindDoor)
    {
        Game.Flags.SetFlagString("MAP_RETURN_TO_ROOM", token);
        World.Current.LoadScene("ep7_map");
        player.Arrive(sender);
        Reopen();
        Assert.Equal(["VILLAGE", place], Offered);
        Assert.Equal(Offered, Labelled);
        player.Tap("DOOR_MAP_" + place);
        player.Arrive(behindDoor);
    }

    [Fact]
    public void The_hill_is_neither_named_nor_tapped_before_it_is_known()
    {
        Assert.Equal(["VILLAGE"], Offered);
        Assert.Equal(["VILLAGE"], Labelled);
        Game.Flags.SetFlagBool("LAKESHORE_VISITED", true);
        Reopen();
        Assert.Equal(["VILLAGE", "HOLEHILL"], Offered);
    }

    void Reopen()
    {
        TestWorld.Enter("ep7_map");
        World.Current.Run(2);
    }
}
