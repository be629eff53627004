using static Lantern.InteractiveObject;

namespace Lantern.Tests;

public sealed class AltarTests
{
    public AltarTests() => TestWorld.Open();

    static FlagsManager Flags => GameManager.Instance.Flags;

    [Theory]
    [InlineData(2, null, 2, "React", false)]
    [InlineData(2, -1, -1, "Inspect", true)]
    [InlineData(-1, null, -1, "Inspect", true)]
    public void An_altar_is_found_as_it_was_left(int first, int? left, int symbol, string use, bool takesMore)
    {
        if (left is { } stored)
            Flags.SetFlagNumber("ALTAR_PUZZLE_ALTAR", stored);
        var altar = Place("ALTAR", first);
        Assert.Equal((symbol, use, takesMore), (altar.SymbolIndex, altar.interactivePart!.InteractiveState.ToString(), altar.Get<Collider>()!.Enabled));
        Assert.Equal(symbol, Flags.GetFlagNumber("ALTAR_PUZZLE_ALTAR"));
    }

    [Fact]
    public void The_last_clapboard_locks_them_all()
    {
        Altar[] altars = [Place("ALTAR_1", -1), Place("ALTAR_2", -1)];
        NodeFixtures.Place("PUZZLE", new AltarPuzzle { Altars = altars, Solution = [1, 0] });
        foreach (var (name, symbol) in new[] { ("ALTAR_1", 1), ("ALTAR_2", 0) })
        {
            new Act_UpdateAltarPuzzle().In(null, "PUZZLE");
            Assert.False(Flags.GetFlagBool("ALTAR_PUZZLE_SOLVED"));
            new Act_PutClapOnAltar().In(null, name, symbol);
        }
        new Act_UpdateAltarPuzzle().In(null, "PUZZLE");
        Assert.True(Flags.GetFlagBool("ALTAR_PUZZLE_SOLVED"));
        new Act_GetAltarClapName().In(null, "ALTAR_1", out var item);
        Assert.Equal(("INV_CLAPBOARD2", InteractiveStates.Inspect), (item, altars[0].interactivePart!.InteractiveState));
    }

    static Altar Place(string name, int first)
    {
        var (use, target) = (new InteractiveObject(), new CombinableObject());
        var altar = new Altar
        {
            InitialSymbol = first,
            interactivePart = use,
            combinablePart = target,
        };
        NodeFixtures.Place(name, use, target, new CircleCollider(), altar);
        return altar;
    }
}
