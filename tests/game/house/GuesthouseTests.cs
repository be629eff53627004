namespace Lantern.Tests;

/// <summary>A short stay, played with the pointer alone.</summary>
public sealed class GuesthouseTests
{
    static GameManager Game => GameManager.Instance;

    [Fact]
    public void A_guest_finds_his_way_through_the_house()
    {
        Guesthouse.Enter("house_hall");
        Guesthouse.Tap("INT_CLOCK");

        Guesthouse.Tap("INT_TRUNK");
        Guesthouse.Tap("INT_KEY");
        Assert.NotNull(Game.Inventory.GetItemFromInventory("INV_KEY"));
        Use("INV_KEY", "CMB_TRUNK");
        Assert.Equal(["INV_LENS", "INV_BELL"], Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().Select(slot => slot.item.ItemName));

        Guesthouse.Tap("ACT_PORTER");
        Guesthouse.Choose(0);
        Guesthouse.Choose(0);
        Assert.True(Game.Flags.GetFlagBool("PORTER_TOLD"));

        Guesthouse.Tap("DOOR_HALL_PANTRY");
        Guesthouse.Tap("DOOR_HALL_PANTRY");
        Assert.Equal("house_pantry", Game.CurrentRoomName);
        Guesthouse.Tap("INT_BARREL");
        Guesthouse.Tap("DOOR_PANTRY_HALL");
        Guesthouse.Tap("DOOR_PANTRY_HALL");

        Guesthouse.Tap("INT_EXIT_HALL_LETTER");
        Guesthouse.Tap("INT_LETTER");
        Assert.True(Game.Flags.GetFlagBool("LETTER_READ"));
        Assert.Empty(Theatre.Errors);
    }

    static void Use(string item, string target)
    {
        Game.Logic.ProcessInventoryClick(Game.Inventory.GetItemFromInventory(item)!);
        Guesthouse.Tap(target);
    }
}
