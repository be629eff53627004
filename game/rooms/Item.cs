namespace Lantern.Rooms;

/// <summary>Something to carry, while its catalogue is written.</summary>
public sealed class Item
{
    readonly SceneObject thing;
    readonly InventoryItem item;

    internal Item(SceneObject thing, Cut look, GraphComponent[] graphs)
    {
        this.thing = thing;
        item = new()
        {
            Description = thing.Name,
            InventoryTextures = [new Sprite(look)],
            CursorTexture = Held(thing.Name, look),
            CursorHightlightTexture = Held(thing.Name, look, lit: true),
            SupportedCombinations = [.. graphs.SelectMany(graph => graph.Graph is Graph script ? script.Targets : []).Distinct()],
        };
        With(new IndexableItem()).With(item);
        foreach (var graph in graphs)
            With(graph);
        if (!Array.Exists(graphs, graph => graph.Graph.Hears<Node_InvInspectEvent>()))
            With(new QEV_inventory_inspect_Component { InspectInventorySentence = thing.Name.Replace("INV_", "") + "_DESC" });
    }

    static Texture2D Held(string name, Cut look, bool lit = false) => CursorPicture.Held(name, () => look, lit);

    /// <summary>Other pictures, which graphs choose by their number; the first is number 0.</summary>
    public Item Looks(params ReadOnlySpan<Cut> more)
    {
        foreach (var look in more)
        {
            item.LaterCursors[item.InventoryTextures.Count] = (Held(thing.Name, look), Held(thing.Name, look, lit: true));
            item.InventoryTextures.Add(new Sprite(look));
        }
        return this;
    }

    /// <summary>What it can be used on besides; "*" alone is everything.</summary>
    public Item Fits(params ReadOnlySpan<string> names)
    {
        item.SupportedCombinations.AddRange(names);
        return this;
    }

    /// <summary>A click is answered by its graph, and does not take it in hand.</summary>
    public Item Clicks()
    {
        item.AutoStartCombine = false;
        return this;
    }

    /// <summary>What a catalogue has no word for.</summary>
    public Item With(Behaviour behaviour)
    {
        thing.Add(behaviour);
        return this;
    }
}
