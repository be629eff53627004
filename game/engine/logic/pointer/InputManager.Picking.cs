using System.Numerics;

namespace Lantern;

// What lies under the pointer. Of several things on one spot the first of a kind counts.
public sealed partial class InputManager
{
    /// <summary>What a tap would use stands first.</summary>
    readonly record struct Picks(InteractiveObject? Thing, Door? Door, DialogActor? Actor, CustomInteractive? Custom)
    {
        public Behaviour? First => Thing ?? Door ?? Actor ?? (Behaviour?)Custom;
    }

    /// <summary>How many things lay under the pointer when it was last looked at.</summary>
    public int CursorFoundColliders { get; private set; } = -1;

    IReadOnlyList<Platform.Collider> Search(Vector3 position)
    {
        var found = Find(position);
        CursorFoundColliders = found.Count;
        return found;
    }

    static IReadOnlyList<Platform.Collider> Find(Vector3 position) =>
        Camera.Main is { } camera
            ? World.Current.Areas.At(camera.ScreenToWorld(new(position.X, position.Y)), InteractiveElementsLayer, MaxOverlapingColliders)
            : [];

    /// <summary>A thing hides the doors and people that lie behind it.</summary>
    Picks PickNormal(Vector3 position)
    {
        var picks = new Picks();
        foreach (var hit in Search(position))
        {
            picks = picks with { Custom = picks.Custom ?? hit.Get<CustomInteractive>(), Thing = picks.Thing ?? hit.Get<InteractiveObject>() };
            if (picks.Thing != null)
                continue;
            picks = picks with { Door = picks.Door ?? hit.Get<Door>() };
            if (picks.Door != null)
                continue;
            picks = picks with { Actor = picks.Actor ?? hit.Get<DialogActor>() };
            if (picks.Actor == null)
                hit.Get<IndexableItem>()?.HoverObject?.OnHover();
        }
        return new(Reachable(picks.Thing), Reachable(picks.Door), Reachable(picks.Actor), Reachable(picks.Custom));
    }

    /// <summary>The lens is used on whatever can be looked at, other items on their targets.</summary>
    Behaviour? PickForItem(Vector3 position)
    {
        foreach (var hit in Search(position))
        {
            Behaviour? target = HeldItem is { IsLens: true } ? hit.Get<InteractiveObject>() : hit.Get<CombinableObject>();
            if (target != null)
                return Reachable(target);
        }
        return null;
    }

    T? Reachable<T>(T? picked)
        where T : Behaviour => picked == null || !Game.Logic.NearInteractionEnabled || currentFilter.ApplyFilter(picked) ? picked : null;
}
