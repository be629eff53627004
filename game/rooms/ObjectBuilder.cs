using System.Numerics;
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>
/// A scene object while its room is written. What is said after it goes to the object named last:
/// At(…, "gfx_coat").Hidden().Hotspot("INT_COAT") makes a hidden coat, and then what can be touched of it.
/// </summary>
public sealed partial class ObjectBuilder(RoomScene room, SceneObject sceneObject, float x, float y, Prop? prop)
{
    /// <summary>The room that somebody takes up, from his middle.</summary>
    const float Shoulders = 110;

    /// <summary>Made together with it, and hidden with it.</summary>
    readonly List<ObjectBuilder> parts = [];
    readonly Dictionary<Cut, Sprite> frameSprites = [];

    /// <summary>Of a group.</summary>
    ObjectBuilder[] members = [];
    bool isAlternative;

    public SceneObject Object => sceneObject;
    public float X { get; internal set; } = x;
    public float Y { get; internal set; } = y;
    public Prop? Prop => prop;

    /// <summary>File and line of the plan that made it, when the room records them; else the room's name.</summary>
    public required string Place { get; init; }

    /// <summary>The drawn thing that this spot makes usable.</summary>
    public ObjectBuilder? Of { get; private set; }

    /// <summary>What can be touched or walked into, in pixels of the picture.</summary>
    public SKPoint[]? Outline { get; internal set; }

    /// <summary>Where the player stands to use it.</summary>
    public ObjectBuilder? Rally { get; private set; }
    public bool StartsOn => sceneObject.Get<ObjectDeactivable>()?.EnabledAtStartup ?? true;

    /// <summary>Whether it is on, or its state, under its name.</summary>
    public bool Remembers => sceneObject.Get<ObjectDeactivable>()?.Persist == true || sceneObject.Get<ObjectStates>() != null;

    public bool SharesMemory { get; private set; }

    /// <summary>It, or a group that it belongs to, is never there together with the others of its place.</summary>
    public bool IsAlternative => isAlternative || room.Things.Any(group => group.isAlternative && group.Object == sceneObject.Parent);

    internal SKPoint[]? Blocks { get; set; }

    public static implicit operator SceneObject(ObjectBuilder thing) => thing.Object;

    /// <summary>What a plan has no word for.</summary>
    public ObjectBuilder With(Behaviour behaviour)
    {
        sceneObject.Add(behaviour);
        return this;
    }

    /// <summary>Begins hidden, and so does what can be touched of it. Of a group it is the members that do.</summary>
    public ObjectBuilder Hidden()
    {
        foreach (var member in members)
            member.Hidden();
        return members.Length > 0 ? this : Switch("starts hidden", switchable => switchable.EnabledAtStartup = false);
    }

    /// <summary>
    /// Is as its plan says whenever the room opens. A name that several rooms of an episode have needs this:
    /// what remembers whether it is on does so under its name.
    /// </summary>
    public ObjectBuilder NotSaved() => Switch("forgets", switchable => switchable.Persist = false);

    /// <summary>Remembers whether it is on, although its kind does not: a sheet that a graph of another room switches.</summary>
    public ObjectBuilder Saved() => Switch("is saved", switchable => switchable.Persist = true);

    /// <summary>Is meant to be one thing with its namesakes in other rooms: switched here, it is so there. Each of them says so.</summary>
    public ObjectBuilder SharesSavedState()
    {
        SharesMemory = true;
        foreach (var part in parts)
            part.SharesSavedState();
        return this;
    }

    /// <summary>For hot spots on one place that are switched in a way that the check can't follow: it does not count them as covers.</summary>
    public ObjectBuilder TakesTurns()
    {
        isAlternative = true;
        return this;
    }

    /// <summary>Is touched within this outline, of any shape, and not within the hull of its drawing.</summary>
    public ObjectBuilder Within(string outline)
    {
        Outline = Geometry.Parse(outline);
        return this;
    }

    /// <summary>An area that notices somebody else than the player: the layer "Extra" is everybody's body whom he never plays, "Feet" are anybody's.</summary>
    public ObjectBuilder TriggeredBy(params string[] layers)
    {
        sceneObject.Get<Collider>()!.Admits = layers;
        return this;
    }

    /// <summary>Graphs can let a sound come from it: the farther from the listener the softer, and unheard so many pixels away.</summary>
    public ObjectBuilder AudibleWithin(float reach = 0)
    {
        sceneObject.GetOrAdd<AudioSource>().Reach = reach / Sprite.Unit;
        return this;
    }

    /// <summary>Sounds by itself, again and again, for as long as its source is switched on.</summary>
    public ObjectBuilder LoopsSound(string sound, float reach = 0) => AudibleWithin(reach).With(new Hum { Sound = sound });

    /// <summary>Graphs find it by that name, and switch it on and off.</summary>
    internal ObjectBuilder Called(string name)
    {
        sceneObject.Name = name;
        return With(new IndexableItem()).With(new ObjectDeactivable());
    }

    internal void Gather(ReadOnlySpan<ObjectBuilder> group)
    {
        members = [.. group];
        foreach (var member in members)
            member.Object.SetParent(sceneObject);
    }

    /// <summary>An outline of the picture in world units from the thing's own place, so that it moves with the thing.</summary>
    internal Vector2[] FromHere(SKPoint[] outline) => [.. RoomScene.ToWorld(outline).Select(point => point - RoomScene.ToWorld(new SKPoint(X, Y)))];

    /// <summary>Its places go along when the whole room is knocked askew.</summary>
    internal void Tilt(SKMatrix tilt)
    {
        var place = tilt.MapPoint(X, Y);
        (X, Y) = (place.X, place.Y);
        rally = rally is { } from ? tilt.MapPoint(from) : null;
        Outline = Outline == null ? null : tilt.MapPoints(Outline);
        Blocks = Blocks == null ? null : tilt.MapPoints(Blocks);
    }

    /// <summary>What people must walk round.</summary>
    internal SKPoint[]? Footprint()
    {
        if (Blocks != null)
            return Blocks;
        if (prop is not { Layer: Layer.Stage } || Of != null || flat || !room.Picture.Deep)
            return null;
        var (left, right) = prop.IsPerson ? (-34, 34) : Feet(prop);
        if (prop.Flip)
            (left, right) = (-right, -left);
        var size = prop.SizeIn(room.Picture);
        var depth = Math.Clamp((right - left) * size * .14f, 16, 44);
        return Geometry.Box(X + left * size - 10, Y - depth, X + right * size + 10, Y + 10);
    }

    /// <summary>What follows from the finished picture: how it is sorted, its outline, the place to walk to.</summary>
    internal void Finish()
    {
        sceneObject.Position = new Vector3(RoomScene.ToWorld(new SKPoint(X, Y)), 0);
        if (prop != null && Of == null && (prop.Movable || prop.Layer == Layer.Stage))
            Show(prop);
        TeachAnimations();
        if (sceneObject.Get<Usable>() is not { } use)
            return;
        Outline ??= Geometry.Outline(prop!, room.Picture);
        With(new PolygonCollider { Points = FromHere(Outline) });
        use.LookAt ??= Of?.Object;
        if (use is not CombinableObject)
            PlaceIcon(Geometry.Heart(Outline, prop, room.Picture));
        if (!room.Map.IsEmpty)
            PlaceRally(use, Outline);
        if (sceneObject.Get<CombinableObject>() is { } target)
            (target.LookAt, target.RallyPoint) = (use.LookAt, use.RallyPoint);
    }

    /// <summary>A frame that is held, comes round again or belongs to several states is baked once.</summary>
    internal Sprite SpriteOf(Cut frame, bool isOutOfReach = false)
    {
        if (frame == prop!.Cut)
            return SpriteOf(prop);
        if (frameSprites.GetValueOrDefault(frame) is { } sprite)
            return sprite;
        var look = prop.Copy(frame);
        look.Touchable &= !isOutOfReach;
        return frameSprites[frame] = SpriteOf(look);
    }

    internal Sprite SpriteOf(Prop look)
    {
        if (look != prop)
            room.Picture.Looks.Add(look);
        return new(look, room.Picture, new(X, Y));
    }

    void Show(Prop look)
    {
        if (sceneObject.Get<SpriteRenderer>() is { } person)
            person.Color = Color.White with { A = look.Opacity ?? 1 };
        else
            With(
                new SpriteRenderer
                {
                    Sprite = SpriteOf(look),
                    SortingLayer =
                        overAll ? SortingLayers.UI
                        : isCloseUp ? SortingLayers.Front
                        : SortingLayer(look),
                    SortingOrder = isCloseUp ? 1 : 0,
                    Color = Color.White with { A = look.Opacity ?? 1 },
                }
            );
    }

    ObjectBuilder Switch(string how, Action<ObjectDeactivable> set)
    {
        set(sceneObject.Get<ObjectDeactivable>() ?? throw new InvalidOperationException($"{room.Name}: what {how} needs a name to be called by"));
        foreach (var part in parts)
            part.Switch(how, set);
        return this;
    }

    static string SortingLayer(Prop prop) =>
        prop switch
        {
            { Layer: Layer.Front } => SortingLayers.Front,
            { CoversPeople: true } => SortingLayers.AfterPlayer,
            { Layer: Layer.Back } => SortingLayers.Background,
            _ => SortingLayers.Characters,
        };

    /// <summary>How wide a cut-out stands on the floor.</summary>
    static (float Left, float Right) Feet(Prop prop)
    {
        var feet = prop.Cut.Scraps.Where(scrap => scrap.Edge && scrap.Path.Bounds.Top < 30).Select(scrap => scrap.Path.Bounds).ToArray();
        return (feet.Min(foot => foot.Left), feet.Max(foot => foot.Right));
    }

    /// <summary>Where the revealer marks it: in its middle, not at its foot.</summary>
    void PlaceIcon(SKPoint place)
    {
        var anchor = room.Add("", place.X, place.Y);
        anchor.Object.Name = IconRevealer.Anchor;
        anchor.Object.SetParent(sceneObject);
        anchor.Finish();
    }

    void PlaceRally(Usable use, SKPoint[] outline)
    {
        var place = Geometry.Nearest(room.Map, rally ?? (use is Door ? BeforeIt(outline) : BesideIt(outline)));
        Rally = room.Add("", place.X, place.Y);
        Rally.Object.SetParent(sceneObject);
        Rally.Finish();
        use.RallyPoint = Rally;
        if (entry == null)
            return;
        // whoever comes in is seen as a whole
        place = Geometry.Nearest(room.Map, new(Math.Clamp(place.X, Shoulders, room.Picture.Width - Shoulders), place.Y));
        (entry.X, entry.Y) = (place.X, place.Y);
        entry.Finish();
    }

    /// <summary>A tall thing on the floor would be hidden by whoever stands right before it.</summary>
    SKPoint BesideIt(SKPoint[] outline)
    {
        var (place, bounds) = (BeforeIt(outline), Geometry.Bounds(outline));
        if (prop is { Layer: Layer.Stage, IsPerson: false } && bounds.Height > bounds.Width)
            place.Offset((bounds.Width / 2 + Shoulders / 2) * (IsLeft ? 1 : -1), 0);
        return place;
    }

    SKPoint BeforeIt(SKPoint[] outline)
    {
        var onFloor = prop is { Layer: Layer.Stage };
        var bounds = Geometry.Bounds(outline);
        var place = new SKPoint(bounds.MidX, onFloor ? Y + 16 : MathF.Max(Y, room.Picture.WallFoot) + 28);
        if (prop is { IsPerson: true })
            place = new(place.X + (prop.Flip ? -130 : 130), Y - 2); // before his face, and not so far forward that one turns away to see him
        else if (sceneObject.Get<Door>() == null && WouldHide(bounds, place))
            place.X = IsLeft ? bounds.Right + Shoulder(place) : bounds.Left - Shoulder(place);
        return place;
    }

    /// <summary>Whoever stands there would be all that is seen of it.</summary>
    bool WouldHide(SKRect bounds, SKPoint place) =>
        bounds.Width < 3 * Shoulder(place) && bounds.Bottom > place.Y - Figure.Tall * room.Picture.SizeAt(place.Y) + 40;

    /// <summary>How far a man reaches to each side.</summary>
    float Shoulder(SKPoint place) => 75 * room.Picture.SizeAt(place.Y);
}
