namespace Lantern.Graphs;

/// <summary>While he stands before some chairs, their copies behind the people are shown. Which chairs are there depends on the window.</summary>
public abstract class MirrorRoomChairs : Graph
{
    protected MirrorRoomChairs() => OnTrigger(enter: async _ => Swap(inside: true), exit: async _ => Swap(inside: false));

    protected abstract void Swap(bool inside);

    protected static void Swap(bool inside, [Names(Named.Object), Names(Named.Shown)] string before, [Names(Named.Object), Names(Named.Shown)] string behind)
    {
        DisableObject(inside ? before : behind);
        EnableObject(inside ? behind : before);
    }
}
