namespace Lantern;

/// <summary>On one layer, what stands lower in the picture is drawn over what stands higher.</summary>
public sealed class YLayerSorter : Behaviour
{
    readonly List<SpriteRenderer> spritesToSort = [];
    Room? room;
    bool sorts;
    int edition;

    /// <summary>The number of the layer.</summary>
    public int layerID { get; set; }

    protected override void Start()
    {
        room = World.Current.Find<Room>();
        if (room == null)
            return;
        room.OnGraphStart += Begin;
        room.RoomDisposed += Stop;
    }

    protected override void Update()
    {
        if (!sorts)
            return;
        // who comes into the room later stands among the others, too
        if (edition != World.Current.UpdateLists.Edition)
            Gather();
        Sort();
        for (var i = 0; i < spritesToSort.Count; i++)
            spritesToSort[i].SortingOrder = i;
    }

    protected override void OnDestroy()
    {
        if (room == null)
            return;
        room.OnGraphStart -= Begin;
        room.RoomDisposed -= Stop;
    }

    void Begin()
    {
        sorts = true;
        Gather();
    }

    void Stop()
    {
        sorts = false;
        spritesToSort.Clear();
    }

    void Gather()
    {
        edition = World.Current.UpdateLists.Edition;
        spritesToSort.Clear();
        foreach (var sprite in World.Current.FindAll<SpriteRenderer>())
        {
            if (SortingLayers.Number(sprite.SortingLayer) == layerID)
                spritesToSort.Add(sprite);
        }
    }

    /// <summary>From frame to frame hardly anybody changes his place, and two on one spot must not change theirs at all.</summary>
    void Sort()
    {
        for (var i = 1; i < spritesToSort.Count; i++)
        {
            var sprite = spritesToSort[i];
            var to = i;
            for (; to > 0 && IsFarther(sprite, spritesToSort[to - 1]); to--)
                spritesToSort[to] = spritesToSort[to - 1];
            spritesToSort[to] = sprite;
        }
    }

    static bool IsFarther(SpriteRenderer sprite, SpriteRenderer than)
    {
        var (a, b) = (sprite.Object.Position, than.Object.Position);
        return a.Y > b.Y || a.Y == b.Y && a.X > b.X;
    }
}
