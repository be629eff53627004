/*
 * Checks nodes that search for something and answer within the same call: a spawn point, a
 * shortened list or an object by name.
 */
namespace Lantern.Tests;

public sealed class LookupNodeTests
{
    public LookupNodeTests() => TestWorld.Open();

    /// <summary>
    /// Previous room and suffix together must match a name exactly, otherwise the first point is
    /// chosen. "NONE" falls back too, although a point of that name is offered.
    /// </summary>
    [Theory]
    [InlineData("hall", "", "hall")]
    [InlineData("Hall", "", "cellar")]
    [InlineData("NONE", "", "cellar")]
    [InlineData("hall", "_2", "hall_2")]
    [InlineData("hall", "_3", "cellar")]
    public void The_player_enters_where_he_comes_from(string previousRoom, string suffix, string entry)
    {
        GameManager.Instance.PreviousRoom = previousRoom;
        new Act_CustomSpawnPoints().In([new("cellar"), new("hall"), new("hall_2"), new("NONE")], suffix, out var chosen);
        Assert.Equal(entry, chosen?.Name);
    }

    /// <summary>
    /// Nothing found gives null, not the old list; a null text gives the whole list. The list
    /// handed in keeps its three entries.
    /// </summary>
    [Theory]
    [InlineData("b", "a b")]
    [InlineData("c", null)]
    [InlineData(null, "a b b")]
    public void A_text_is_taken_out_of_a_list_once(string? text, string? rest)
    {
        IReadOnlyList<string> list = ["a", "b", "b"];
        new Act_RemoveStringFromList().In(text, list, out var result);
        Assert.Equal(rest, result == null ? null : string.Join(' ', result));
        Assert.Equal(3, list.Count);
    }

    [Theory]
    [InlineData("lamp", "found lamp")]
    [InlineData("Lamp", "not found ")]
    public void A_search_ends_within_its_call(string name, string answer)
    {
        NodeFixtures.Place("lamp");
        var heard = "";
        var node = new Act_FindObject();
        node.Found += (_, _) => heard = "found ";
        node.NotFound += (_, _) => heard = "not found ";
        node.In(name, out var found);
        Assert.Equal(answer, heard + found?.Name);
    }
}
