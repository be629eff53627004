/*
 * Plays puzzles in which an item must arrive in time, in the right state or without a step
 * between. A robot with a mouse starts each one midway with the items and flags it needs, and the
 * outcome is read from flags, the inventory or an item's picture. Where an attempt fails, the test
 * goes on in the same game, which also proves that the failure can be made good.
 */
namespace Lantern.Tests;

/// <summary>The puzzles of things that are carried, each failed and then solved.</summary>
public sealed class CarriedPuzzleTests : IDisposable
{
    readonly Robot player = new(Device.Mouse);

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_rag_has_to_reach_the_hole_while_it_burns()
    {
        player.BeginMidway("ep5_escapeTheRoom");
        foreach (var thing in new[] { "INT_PIECEOFBLANKET", "INT_MATCHES", "INT_FURNITURE" })
            player.Tap(thing);
        // No outcome is checked for the matches alone, but the steps after it must still work.
        player.Use("INV_MATCHES", "CMB_RATHOLE");
        player.Use("INV_MATCHES", "INV_PIECEOFBLANKET");
        // Eight seconds are too long and the rag goes out; the 2.5 seconds of the second attempt
        // are short enough. The rag must stay in the inventory after the failure, or it could not
        // be lit again.
        player.Rest(8);
        player.Use("INV_PIECEOFBLANKET", "CMB_RATHOLE");
        player.AwaitControl();
        Assert.True(player.Knows("BLANKET_EXTINGUISHED_COMMENTED") && player.Has("INV_PIECEOFBLANKET"));

        player.Use("INV_MATCHES", "INV_PIECEOFBLANKET");
        player.Rest(2.5f);
        player.Use("INV_PIECEOFBLANKET", "CMB_RATHOLE");
        player.AwaitControl();
        Assert.False(player.Has("INV_PIECEOFBLANKET"));
    }

    [Fact]
    public void The_teapot_has_to_reach_the_mirror_hot_and_the_letter_writes_itself()
    {
        player.BeginMidway("ep6_kitchen", "INV_LETTER", "ENVELOPE_GIVEN");
        player.Tap("INT_COLDTEAPOT");
        player.Tap("INT_MATCHES");
        player.Use("INV_TEAPOT", "CMB_COOKER");
        player.Use("INV_MATCHES", "CMB_COOKER");
        CarryTeapot(dawdles: 12);
        player.AwaitControl();
        Assert.False(player.Knows("TEAPOT_SOLVED"));

        // CarryTeapot begins at the cooker, so he has to return to the kitchen first.
        player.GoOn("DOOR_BATHROOM_KITCHEN");
        CarryTeapot(dawdles: 0);
        player.Read();
        player.Read();
        var page = GameManager.Instance.GameUI.GetPaperLabel();
        // The two waits catch the line half written and then complete. A line that appeared all at
        // once would fail the first, because the text would not end there.
        player.Watch(() => page.Text.EndsWith("She hangs"), "the beginning of the new line");
        player.Watch(() => page.Text.EndsWith("to the wall."), "its end");
        player.AwaitControl();
        Assert.True(player.Knows("TEAPOT_SOLVED"));
    }

    [Fact]
    public void The_compass_points_at_the_grave()
    {
        player.BeginMidway("ep6_graveyard", "INV_COMPASS");
        var compass = GameManager.Instance.Inventory.GetItemFromInventory("INV_COMPASS")!;
        player.Use("INV_COMPASS", "CMB_GRAVE");
        player.AwaitControl();
        Assert.Equal(2, compass.InventoryTextureIndex);
        // He is set down at the cliff directly, without walking, so that only the changed position
        // can turn the needle from 2 to 6 or 7.
        GameManager.Instance.Logic.PlayerCharacter!.Object.Position = Eyes.Find("ep6_cliff").Position;
        player.Rest(1);
        player.AwaitControl();
        Assert.InRange(compass.InventoryTextureIndex, 6, 7);

        player.Use("INV_COMPASS", "CMB_BURIAL");
        player.AwaitControl();
        Assert.True(player.Has("INV_HALF2"));
    }

    [Fact]
    public void One_step_drops_the_poster()
    {
        player.BeginMidway("ep8_dForest1", "INV_POSTER", "INV_JAW", "VARAZA_SHADE_1_DONE", "FROM_DOOR5");
        player.ComeBack();
        player.Use("INV_POSTER", "CMB_FOREST1_SYMBOL");
        player.WalkTo("sp_door5");
        // The walk has made him drop the poster, so the jaw cannot be used. Below, the two uses
        // follow each other with no walk between, and that order is what solves it.
        Assert.Throws<Stuck>(() => player.Use("INV_JAW", "CMB_FOREST1_SYMBOL_2"));

        player.Use("INV_POSTER", "CMB_FOREST1_SYMBOL");
        player.Use("INV_JAW", "CMB_FOREST1_SYMBOL_2");
        player.AwaitControl();
        Assert.True(player.Knows("COPY_R_DONE"));
        player.Tap("DOOR_FOREST_CORNER");
        player.AwaitControl();
        player.Tap("DOOR_DFOREST1_HUB2");
        player.Arrive("ep8_hub2");
    }

    [Fact]
    public void The_crow_caws_in_his_pocket_until_it_is_in_the_bowl()
    {
        player.BeginMidway("ep1_kitchen", "INV_CROW");
        var crow = GameManager.Instance.Inventory.GetItemFromInventory("INV_CROW")!;
        player.Watch(() => crow.InventoryTextureIndex == 2, "its second caw", seconds: 130);
        GameManager.Instance.Flags.SetFlagBool("CROW_IN_BOWL", true);
        player.Rest(90);
        // The picture's index serves as the count of caws. One more may follow the flag, but not
        // two in the 90 seconds.
        Assert.InRange(crow.InventoryTextureIndex, 2, 3);
    }

    /// <summary>
    /// Takes the teapot from the cooker to the mirror. The wait lies before the door, so 12 seconds
    /// cool it too far and 0 brings it there hot. The cooker must have been lit before.
    /// </summary>
    void CarryTeapot(float dawdles)
    {
        player.Use("INV_TEAPOT", "CMB_COOKER");
        player.AwaitControl();
        player.Rest(dawdles);
        player.GoOn("DOOR_KITCHEN_BATHROOM");
        player.Use("INV_TEAPOT", "CMB_MIRROR");
    }
}
