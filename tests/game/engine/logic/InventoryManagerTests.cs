/*
 * Checks carrying, combining and refusing items, mostly by calling LogicManager and
 * InventoryManager directly and not through the pointer. The constructor begins a game in
 * house_pantry, adds the key and the bell to the lens that is already carried, and gives both
 * graphs that write to heard. A test then clicks or uses items, lets game time pass with Rest, and
 * compares heard, Carried or the logic state. Managers are reached through GameManager.Instance,
 * so they can be used only once a Robot has begun a game.
 */
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>What is carried, and what it is used on.</summary>
public sealed class InventoryManagerTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);
    readonly List<string> heard = [];

    public InventoryManagerTests()
    {
        guest.Begin("house_pantry", furnish: Guesthouse.Build);
        guest.AwaitControl();
        foreach (var name in new[] { "INV_KEY", "INV_BELL" })
        {
            var item = Item(name);
            Inventory.AddItemToInventory(item);
            // Both graphs replace what the furnished item had, so a combination or a look leaves
            // just a line in heard. The lens gets none and stays silent there.
            item.GraphCombine = other => heard.Add($"{name} on {other}");
            item.GraphInspect = () => heard.Add($"looks at {name}");
        }
    }

    static LogicManager Logic => GameManager.Instance.Logic;

    static InventoryManager Inventory => GameManager.Instance.Inventory;

    /// <summary>
    /// Names in slot order without their first four characters, so INV_KEY reads KEY. OfType passes
    /// over null slots.
    /// </summary>
    static string Carried => string.Join(" ", Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().Select(slot => slot.item.ItemName[4..]));

    public void Dispose() => guest.Dispose();

    [Theory]
    [InlineData("INV_KEY", "INV_BELL", "INV_KEY on INV_BELL")]
    [InlineData("INV_BELL", "INV_KEY", "INV_KEY on INV_BELL")]
    [InlineData("INV_LENS", "INV_KEY", "looks at INV_KEY")]
    [InlineData("INV_KEY", "INV_LENS", "looks at INV_KEY")]
    [InlineData("INV_KEY", "INV_KEY", "")]
    public void Either_of_two_things_may_know_the_other(string held, string other, string expected)
    {
        // Only the key knows the bell. When the bell is held and the key clicked, the pair is
        // turned round, and the key's graph still runs with the bell as its target. A pair that
        // neither knows ends in a look at the key, whichever of the two was held. The key clicked
        // on itself is just put back.
        Item("INV_KEY").SupportedCombinations.Add("INV_BELL");
        Logic.ProcessInventoryClick(Item(held));
        Assert.Equal(Combining, Logic.CurrentState);
        Logic.ProcessInventoryClick(Item(other));
        Assert.Equal(expected, string.Join(", ", heard));
        Assert.Equal(Interactive, Logic.CurrentState);
    }

    /// <summary>A scene that ends while it grows dark gives control back too early.</summary>
    [Fact]
    public void Nothing_is_taken_up_on_the_way_out()
    {
        // The order matters: the fade is already running when EndCutscene gives control back, so
        // the state says Interactive although he is leaving. A click that were taken up would show
        // as Combining.
        GameManager.Instance.LoadRoom("house_hall", doFadeOut: true);
        Logic.EndCutscene();
        Logic.ProcessInventoryClick(Item("INV_KEY"));
        Assert.Equal(Interactive, Logic.CurrentState);
    }

    /// <summary>
    /// A click made during a cutscene is remembered for a short while. One made .3 seconds before
    /// the end is still taken up, one made a full second before is forgotten.
    /// </summary>
    [Theory]
    [InlineData(.3f, Combining)]
    [InlineData(1, Interactive)]
    public void What_is_clicked_while_a_scene_ends_is_taken_up_after_it(float left, LogicManager.LogicStates state)
    {
        Logic.StartCutscene();
        Logic.ProcessInventoryClick(Item("INV_KEY"));
        guest.Rest(left);
        Logic.EndCutscene();
        guest.Rest(.1f);
        Assert.Equal(state, Logic.CurrentState);
    }

    [Fact]
    public void What_does_not_fit_is_refused_for_a_moment()
    {
        Logic.ExecuteCombine(Item("INV_BELL"), Item("INV_KEY"));
        // The two rests bracket the length of the refusal: it still holds at .9 seconds and is
        // over at 1.1, when state and cursor both return to normal.
        guest.Rest(.9f);
        Assert.Equal((InvalidSkip, InputManager.CursorModes.Invalid), (Logic.CurrentState, GameManager.Instance.Input.CurrentCursorMode));
        guest.Rest(.2f);
        Assert.Equal((Interactive, InputManager.CursorModes.Normal), (Logic.CurrentState, GameManager.Instance.Input.CurrentCursorMode));
    }

    /// <summary>A thing may have its own words for an item that never fits; the item's own graph comes first.</summary>
    [Theory]
    [InlineData("CMB_BARREL", false, ThinkSkip, "")]
    [InlineData("CMB_BARREL", true, Interactive, "INV_BELL on CMB_BARREL")]
    [InlineData("DOOR_PANTRY_HALL", false, ThinkSkip, "")]
    public void Some_things_say_why_not(string target, bool fits, LogicManager.LogicStates then, string expected)
    {
        if (fits)
            Item("INV_BELL").SupportedCombinations.Add(target);
        // He has to walk to the target first. The second after his arrival lets either the phrase
        // begin or the item's own graph run, which leaves control with the player.
        guest.SetOutWith("INV_BELL", target);
        guest.AwaitArrival();
        guest.Rest(1);
        Assert.Equal((then, expected), (Logic.CurrentState, string.Join(", ", heard)));
        guest.AwaitControl();
    }

    /// <summary>Of all who have something to say, the one who knows most about the two.</summary>
    [Theory]
    [InlineData("GRAVE_OTHERS", "GRAVE_BELL GRAVE_OTHERS")]
    [InlineData("", "GRAVE_BELL KEY_ELSEWHERE")]
    public void What_has_no_words_of_its_own_for_an_item_lets_others_speak(string forOthers, string expected)
    {
        Item("INV_KEY").PhraseElsewhere = "KEY_ELSEWHERE";
        Item("INV_BELL").PhraseElsewhere = "BELL_ELSEWHERE";
        var thing = new SceneObject("INT_GRAVE");
        thing.Add(new IndexableItem());
        // The grave has words for the bell alone. For the key it falls back on PhraseForOthers,
        // and when that is empty on the key's own PhraseElsewhere. BELL_ELSEWHERE is never chosen,
        // since the words for that very pair come first.
        var grave = thing.Add(new CombinableObject { WrongObjects = [new("INV_BELL", "GRAVE_BELL")], PhraseForOthers = forOthers });
        World.Current.Load(thing);
        guest.Rest(.1f);
        Assert.Equal(expected, $"{grave.GetPhraseForItem("INV_BELL")} {grave.GetPhraseForItem("INV_KEY")}");
        // The key does not list the grave among its combinations, yet the grave still counts as
        // something it can be used on.
        Assert.True(Item("INV_KEY").IsAutoCombinable("INT_GRAVE"));
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void Whatever_can_be_used_answers_every_item(Device device)
    {
        // The constructor's robot has a mouse, so each device needs a robot and a game of its own.
        // The key is added after Begin, because Inventory belongs to the running game.
        using var player = new Robot(device);
        player.Begin("house_pantry", furnish: Guesthouse.Build);
        player.AwaitControl();
        Inventory.AddItemToInventory(Item("INV_KEY"));
        foreach (var target in (string[])["DOOR_PANTRY_HALL", "INT_CLAPPER", "CMB_BARREL"])
        {
            player.Use("INV_KEY", target);
            Assert.True(player.WasRefused);
        }
    }

    [Fact]
    public void A_tenth_item_is_refused_with_an_error()
    {
        // The list of errors is shared, so it is emptied first. Otherwise an earlier error would
        // break the check for exactly one.
        TestWorld.Errors.Clear();
        // Three items are carried already. Numbers 4 to 9 fill the places up to nine, and INV_10
        // is the tenth, which is left out and named in the error.
        for (var number = 4; number <= 10; number++)
        {
            var thing = new SceneObject($"INV_{number}");
            thing.Add(new IndexableItem());
            var item = thing.Add(new InventoryItem { InventoryTextures = Item("INV_KEY").InventoryTextures });
            World.Current.Load(thing);
            Inventory.AddItemToInventory(item);
        }
        Assert.Equal("LENS KEY BELL 4 5 6 7 8 9", Carried);
        Assert.Contains("INV_10", Assert.Single(TestWorld.Errors));
    }

    [Fact]
    public void What_is_given_away_leaves_no_gap()
    {
        Inventory.RemoveItemFromInventory(Item("INV_KEY"));
        Assert.Equal("LENS BELL", Carried);
        // The bell is still carried, so adding it again changes nothing. The key comes back at the
        // end and not in its old place.
        Inventory.AddItemToInventory(Item("INV_BELL"));
        Inventory.AddItemToInventory(Item("INV_KEY"));
        Assert.Equal("LENS BELL KEY", Carried);
        // A saved list replaces what is carried: the bell goes, the unknown INV_GONE is dropped
        // and the repeated key counts once. The lens stays although the list does not name it.
        Inventory.LoadFromSavegame(["INV_KEY", "INV_GONE", "INV_KEY"]);
        Assert.Equal("LENS KEY", Carried);
    }

    [Fact]
    public void What_is_taken_from_him_leaves_his_hand_too()
    {
        // The click puts the key in his hand. Removing it must also end the combining, or the
        // logic would go on holding an item that is no longer carried.
        Logic.ProcessInventoryClick(Item("INV_KEY"));
        Inventory.RemoveItemFromInventory(Item("INV_KEY"));
        Assert.Equal((Interactive, null), (Logic.CurrentState, Logic.CurrentInventoryItemCombining));
    }

    /// <summary>
    /// The name must be in the catalog: the null is only silenced here, and would surface where the
    /// item is first used.
    /// </summary>
    static InventoryItem Item(string name) => Inventory.GetItemFromCatalog(name)!;
}
