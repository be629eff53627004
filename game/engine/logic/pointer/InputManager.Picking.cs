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

    readonly Collider[] CursorHitColliders = new Collider[MaxOverlapingColliders];

    /// <summary>How many things lay under the pointer when it was last looked at.</summary>
    public int CursorFoundColliders { get; private set; } = -1;

    /// <summary>Always, but in the dark.</summary>
    public bool IsWithinReach(Behaviour thing) => !Game.Logic.NearInteractionEnabled || currentFilter.ApplyFilter(thing);

    ReadOnlySpan<Collider> findObjectsUnderCursor(Vector3 position)
    {
        CursorFoundColliders = Camera.Main is { } camera
            ? World.Current.Areas.At(camera.ScreenToWorld(new(position.X, position.Y)), InteractiveElementsLayer, CursorHitColliders)
            : 0;
        return CursorHitColliders.AsSpan(0, CursorFoundColliders);
    }

    /// <summary>A thing hides the doors and people that lie behind it.</summary>
    Picks filterObjectUnderCursor_Normal(Vector3 position)
    {
        var picks = new Picks();
        foreach (var hit in findObjectsUnderCursor(position))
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
        return new(filterFarObjects(picks.Thing), filterFarObjects(picks.Door), filterFarObjects(picks.Actor), filterFarObjects(picks.Custom));
    }

    /// <summary>The lens is used on whatever can be looked at, other items on their targets.</summary>
    Behaviour? filterObjectUnderCursor_Inventory(Vector3 position)
    {
        Behaviour? found = null;
        foreach (var hit in findObjectsUnderCursor(position))
        {
            Behaviour? target = HeldItem is { IsLens: true } ? hit.Get<InteractiveObject>() : hit.Get<CombinableObject>();
            if (target is not (null or CombinableObject { YieldsToOthers: true }))
                return filterFarObjects(target);
            found ??= target;
        }
        return filterFarObjects(found);
    }

    T? filterFarObjects<T>(T? picked)
        where T : Behaviour => picked == null || IsWithinReach(picked) ? picked : null;
}
