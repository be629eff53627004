/*
 * Lets scene objects note their own names when a custom event reaches them, and checks who is told
 * and in which order. The objects come from Hearing, are loaded into the current world and write
 * to the shared list heard, which is compared at the end. Combining an inventory item is checked
 * with the same list.
 */
using static Lantern.Platform.Scripting.StdSendCustomEvent;

namespace Lantern.Tests;

/// <summary>Custom events, and the event nodes that graphs share on an object.</summary>
public sealed class EventTests
{
    readonly List<string> heard = [];

    public EventTests() => TestWorld.Open();

    /// <summary>
    /// The lamp sends, standing between table and flame, with the chair apart. Parents and Children
    /// both begin with the sender itself; All goes down each tree in loading order.
    /// </summary>
    [Theory]
    [InlineData(SendGroup.Parents, "lamp table")]
    [InlineData(SendGroup.Children, "lamp flame")]
    [InlineData(SendGroup.All, "table lamp flame chair")]
    public void An_event_reaches_its_group(SendGroup group, string receivers)
    {
        var table = Hearing("table");
        var lamp = Hearing("lamp");
        lamp.SetParent(table);
        Hearing("flame").SetParent(lamp);
        World.Current.Load(table, Hearing("chair"));
        new StdSendCustomEvent().In("LIGHT", group, lamp);
        Assert.Equal(receivers, string.Join(' ', heard));
    }

    /// <summary>The first of two listeners switches the second off: it still hears this event, and no further one.</summary>
    [Fact]
    public void Who_leaves_while_an_event_is_told_still_hears_it()
    {
        var second = Hearing("second");
        var first = Hearing("first");
        // Added after the handler from Hearing, so "first" is noted before the second is switched
        // off.
        first.Get<StdCustomEvent>()!.OnCustomEvent += (_, _) => second.Active = false;
        World.Current.Load(first, second);
        Broadcast("LIGHT");
        Broadcast("LIGHT");
        Assert.Equal(["first", "second", "first"], heard);
    }

    [Fact]
    public void What_an_item_is_combined_with_is_told_by_its_name_or_not_at_all()
    {
        var item = NodeFixtures.Place("INV_KEY", new InventoryItem(), new Node_InvCombineEvent());
        item.Get<Node_InvCombineEvent>()!.OnCombine += (_, args) => heard.Add(((Node_InvCombineEvent.InvCombineEventArgs)args).OtherObject);
        item.Get<InventoryItem>()!.GraphCombine!("DOOR");
        // Handed the item itself instead of a name, the event carries an empty text.
        item.Get<InventoryItem>()!.GraphCombine!(item);
        Assert.Equal(["DOOR", ""], heard);
    }

    SceneObject Hearing(string name)
    {
        var thing = new SceneObject(name);
        thing.Add(new StdCustomEvent()).OnCustomEvent += (_, _) => heard.Add(name);
        return thing;
    }
}
