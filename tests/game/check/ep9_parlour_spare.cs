namespace Lantern.Graphs;

[Unplaced("Nothing is used on the chair any more.")]
public sealed class ep9_parlour_spare : Graph
{
    public ep9_parlour_spare() => OnCombine("INT_CHAIR", async () => InvWrongCombination());
}
