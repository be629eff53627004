/*
 * Checks the nodes that ask for, add, remove and animate inventory items in episode EP1. The lens
 * is carried from the start there, which the tests rely on without adding it.
 */
namespace Lantern.Tests;

public sealed class InventoryNodeTests
{
    public InventoryNodeTests() => TestWorld.Open("EP1");

    static InventoryManager Inventory => GameManager.Instance.Inventory;

    [Theory]
    [InlineData("INV_LENS", "yes")]
    [InlineData("INV_CROW", "no")]
    [InlineData("INV_NOTHING", "")]
    public void An_item_is_carried_or_not_or_unknown(string item, string answer)
    {
        var heard = "";
        var node = new Act_InventoryHasObject();
        node.Yes += (_, _) => heard += "yes";
        node.No += (_, _) => heard += "no";
        node.In(item);
        Assert.Equal(answer, heard);
    }

    [Fact]
    public void Only_the_lens_remains()
    {
        new Act_InventoryAddItem().In("INV_CROW");
        new Act_InventoryRemoveAllItems().In();
        // Empty slots give null and are dropped by OfType, so only names of carried items are
        // compared.
        Assert.Equal(["INV_LENS"], Inventory.ItemsInInvetory.Select(slot => slot?.item.ItemName).OfType<string>());
        Assert.Empty(TestWorld.Errors);
    }

    /// <summary>The pictures go round until they are stopped; then the first comes back.</summary>
    [Fact]
    public void An_item_shows_its_pictures_in_turn()
    {
        new Act_InventoryAddItem().In("INV_CROW");
        var crow = Inventory.GetItemFromInventory("INV_CROW")!;
        // Four pictures have the indices 0 to 3; the node is told to go round from 1 to 3, leaving
        // 0 as the resting picture.
        crow.InventoryTextures = [.. Enumerable.Range(0, 4).Select(_ => new Sprite(new Cut()))];
        var node = TestWorld.Load(new NodeHostGraph_Component()).ExposedVariables.Take(new Act_InventoryTextureAnim());
        node.In("INV_CROW", 1, 3, .2f);
        var seen = new List<int>();
        for (var i = 0; i < 4; i++)
        {
            // Slightly longer than the .2 step, so each look finds the next picture; four looks
            // drift by only .08.
            World.Current.Run(.22f);
            seen.Add(crow.InventoryTextureIndex);
        }
        Assert.Equal([1, 2, 3, 1], seen);
        node.Stop();
        Assert.Equal(0, crow.InventoryTextureIndex);
    }
}
