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

    /// <summary>Where a finger or a stick points at nothing, things that are smaller than a fingertip are taken for as big, the nearer first. In world units.</summary>
    static readonly float[] fingertip = [0, .45f, .9f];
    static readonly float[] point = [0];

    /// <summary>The picture of an item is larger than a point.</summary>
    static readonly float[] item = [0, .45f];

    /// <summary>From the finger to the item above it, the likelier first.</summary>
    static readonly float[] aims = [0, 1, .5f];

    /// <summary>In world units, a third of the view: a way out so near the end of a room is what lies there.</summary>
    const float NearEnd = 6.5f;

    /// <summary>Who taps twice on one spot strays no farther, in pixels.</summary>
    static float Tremor => IsFinger ? 24 : 3;

    readonly Collider[] CursorHitColliders = new Collider[MaxOverlapingColliders];

    /// <summary>For so long after he has come to a door, a second tap still belongs to the first.</summary>
    const float SecondTapSeconds = 1;

    /// <summary>What was tapped last, if it is a door, and where.</summary>
    (Door? Door, Vector3 At) tapped;
    float doorIsMeantUntil;

    /// <summary>How many things lay under the pointer when it was last looked at.</summary>
    public int CursorFoundColliders { get; private set; } = -1;

    /// <summary>Where the last tap met nothing: what lies there in the dark, too far from the player.</summary>
    public Usable? TappedBeyondReach { get; private set; }

    /// <summary>Always, but in the dark.</summary>
    public bool IsWithinReach(Behaviour thing) => !Game.Logic.NearInteractionEnabled || currentFilter.ApplyFilter(thing);

    static bool IsFinger => Controller.CurrentInputMode == InputMode.Touch;

    static float[] LeastSizes =>
        Controller.CurrentInputMode != InputMode.Mouse ? fingertip
        : HeldItem != null ? item
        : point;

    ReadOnlySpan<Collider> findObjectsUnderCursor(Vector3 position, float least)
    {
        CursorFoundColliders = Camera.Main is { } camera
            ? World.Current.Areas.At(camera.ScreenToWorld(new(position.X, position.Y)), InteractiveElementsLayer, CursorHitColliders, least)
            : 0;
        return CursorHitColliders.AsSpan(0, CursorFoundColliders);
    }

    Picks filterObjectUnderCursor_Normal(Vector3 position)
    {
        if (DoorTappedAt(position) is { } door)
            return new(null, door, null, null);
        foreach (var least in LeastSizes)
        {
            if (WithinReach(PickWithin(position, least)) is { First: not null } found)
                return found;
        }
        return default;
    }

    /// <summary>While he walks to a door the view follows him, and the door slides away. Whoever taps again without having moved still means the door.</summary>
    Door? DoorTappedAt(Vector3 position)
    {
        if (tapped.Door.OrNull() is { } door && Vector3.Distance(position, tapped.At) <= Tremor && door.Get<Collider>() is { Enabled: true })
        {
            if (door == Game.Logic.PendingDoorClosed || door == Game.Logic.PendingDoorOpen)
                doorIsMeantUntil = World.Current.RealTime + SecondTapSeconds;
            if (World.Current.RealTime < doorIsMeantUntil)
                return filterFarObjects(door);
        }
        tapped = default;
        return null;
    }

    /// <summary>A thing hides the doors and people that lie behind it, and a person all that lies behind him: a tap uses what the cursor shows.</summary>
    Picks PickWithin(Vector3 position, float least)
    {
        var picks = new Picks();
        foreach (var hit in findObjectsUnderCursor(position, least))
        {
            picks = picks with { Custom = picks.Custom ?? hit.Get<CustomInteractive>() };
            if (picks.Actor != null)
                continue;
            picks = picks with { Thing = picks.Thing ?? hit.Get<InteractiveObject>() };
            if (picks.Thing != null)
                continue;
            picks = picks with { Door = picks.Door ?? hit.Get<Door>() };
            if (picks.Door != null)
                continue;
            picks = picks with { Actor = picks.Actor ?? hit.Get<DialogActor>() };
            if (picks.Actor == null)
                hit.Get<IndexableItem>()?.HoverObject?.OnHover();
        }
        return picks;
    }

    /// <summary>Not a gate that judges whoever goes through: he is to stand before it first, and choose.</summary>
    Usable? BeyondReach(Vector3 position) =>
        CurrentCursorMode switch
        {
            CursorModes.Normal => PickWithin(position, 0).First is Usable { IsChosenFromNear: false } thing ? thing : null,
            CursorModes.Inventory => NearOrFarTargetAt(AimOf(position)) as CombinableObject,
            _ => null,
        };

    Picks WithinReach(Picks picks) =>
        new(filterFarObjects(picks.Thing), filterFarObjects(picks.Door), filterFarObjects(picks.Actor), filterFarObjects(picks.Custom));

    /// <summary>What leads out of the room at that end, whether or not it is in view: what lies on the very spot, or the last way before it.</summary>
    public Usable? WayOutAt(Vector3 end)
    {
        var found = World.Current.Areas.At(new(end.X, end.Y), InteractiveElementsLayer, CursorHitColliders, 0);
        if (CursorHitColliders.Take(found).Select(WayOutOf).FirstOrDefault(way => way != null && IsWithinReach(way)) is { } there)
            return there;
        var last = World.Current.FindAll<Collider>().Select(WayOutOf).OfType<Usable>().MinBy(way => MathF.Abs(way.Object.Position.X - end.X));
        return last != null && MathF.Abs(last.Object.Position.X - end.X) < NearEnd && (last.GoneThrough || IsWithinReach(last)) ? last : null;
    }

    static Usable? WayOutOf(Collider area) => area.IsLive ? area.Object.Behaviours.OfType<Usable>().FirstOrDefault(static use => use.LeadsTo != "") : null;

    /// <summary>An item that is dragged is seen above the finger: what lies under it, or between the two, counts if the finger is on nothing better.</summary>
    public Vector3 AimOf(Vector3 finger) => IsFinger ? aims.Select(part => Above(finger, part)).MinBy(place => Vagueness(TargetAt(place))) : finger;

    Behaviour? filterObjectUnderCursor_Inventory(Vector3 position) => TargetAt(AimOf(position));

    /// <summary>Something that an item could be used on, also in the dark: he takes it there.</summary>
    public bool HasTargetAt(Vector3 position) => NearOrFarTargetAt(position) != null;

    Behaviour? TargetAt(Vector3 position) => filterFarObjects(NearOrFarTargetAt(position));

    /// <summary>The lens is used on whatever can be looked at, other items on their targets.</summary>
    Behaviour? NearOrFarTargetAt(Vector3 position)
    {
        Behaviour? found = null;
        foreach (var least in LeastSizes)
        {
            foreach (var hit in findObjectsUnderCursor(position, least))
            {
                Behaviour? target = HeldItem is { IsLens: true } ? hit.Get<InteractiveObject>() : hit.Get<CombinableObject>();
                if (Vagueness(target) == 0)
                    return target;
                found ??= target;
            }
        }
        return found;
    }

    static int Vagueness(Behaviour? target) =>
        target switch
        {
            null => 2,
            CombinableObject { YieldsToOthers: true } => 1,
            _ => 0,
        };

    static Vector3 Above(Vector3 finger, float part) => finger with { Y = finger.Y + part * MOBILE_DISPLACEMENT * Screen.Height };

    T? filterFarObjects<T>(T? picked)
        where T : Behaviour => picked == null || IsWithinReach(picked) ? picked : null;
}
