using System.Numerics;

namespace Lantern.Rooms;

// How it looks.
public sealed partial class ObjectBuilder
{
    readonly Dictionary<string, Animation> animations = [];
    bool flat;
    bool isCloseUp;
    bool overAll;

    /// <summary>By the names that graphs play.</summary>
    public IReadOnlyDictionary<string, Animation> Animations => animations;

    /// <summary>A new part for it, in some animation.</summary>
    public Cue Cue => new(this);

    public ObjectBuilder Size(float size)
    {
        prop!.Size = size;
        return this;
    }

    /// <summary>For what hangs: as large as it was cut, or so many times that, however deep the room is.</summary>
    public ObjectBuilder TrueSize(float size = 1) => Size(size / room.Picture.SizeAt(room.Picture.WallFoot));

    public ObjectBuilder Flip()
    {
        prop!.Flip = !prop.Flip;
        return this;
    }

    /// <summary>Its place on the mood's scale, where it is not the one of its depth.</summary>
    public ObjectBuilder Tone(float tone)
    {
        prop!.Tone = tone;
        return this;
    }

    /// <summary>Hangs in the room, not on the wall: above this line of the floor, among the people there.</summary>
    public ObjectBuilder Above(float floor)
    {
        prop!.Layer = Layer.Stage;
        prop.Above = Y = floor;
        return Flat();
    }

    /// <summary>Lies on the floor or hangs above it: no shadow, nothing to walk round.</summary>
    public ObjectBuilder Flat()
    {
        flat = true;
        prop!.HasShadow = false;
        return this;
    }

    /// <summary>A person behind a counter or a sill throws nothing on the floor before it.</summary>
    public ObjectBuilder WithoutShadow()
    {
        sceneObject.Get<SpriteRenderer>()!.ThrowsShadow = false;
        return this;
    }

    /// <summary>Covers whoever is there, wherever he stands.</summary>
    public ObjectBuilder OverPeople()
    {
        prop!.CoversPeople = true;
        return this;
    }

    /// <summary>Before the whole picture, untouched by its light: a title, a black sheet.</summary>
    public ObjectBuilder OverAll()
    {
        overAll = true;
        return OverPeople();
    }

    /// <summary>Another thing on top of it.</summary>
    public ObjectBuilder On(float aside, Cut cut, string name = "") => room.At(X + aside, Y + .5f, cut.Raised(prop!.Cut.Bounds().Bottom), name).Flat();

    /// <summary>Comes in two copies, NAME_BP behind the people and NAME_AP before them; walking into the area behind it swaps them.</summary>
    public ObjectBuilder TwoLayers(string? area = null, GraphComponent? swap = null)
    {
        var name = sceneObject.Name;
        sceneObject.Name = name + "_BP";
        parts.Add(room.Put(prop!.Copy(), name + "_AP").Flat().OverPeople().Hidden());
        if (area != null && swap != null)
        {
            var body = prop.Body(room.Picture);
            parts.Add(room.Area(area, body.MidX, prop.Foot(room.Picture) - 36, body.Width + 40, 60, swap));
        }
        return this;
    }

    /// <summary>Looks that it keeps between visits; the first is the one it begins with. An empty one cannot be seen.</summary>
    public ObjectBuilder States(params ReadOnlySpan<(string Name, Cut Look)> states)
    {
        if (states[0].Look.Scraps.Count == 0)
            prop!.Opacity = 0;
        var names = new List<string>();
        foreach (var (name, look) in states)
        {
            State(name, 1, look);
            names.Add(name);
        }
        return With(new ObjectStates { States = names });
    }

    /// <summary>Its looks by their numbers, for a behaviour that chooses among them: the positions of a dial.</summary>
    public Sprite[] Pictures(int count, Func<int, Cut> look)
    {
        prop!.Movable = true;
        return [.. Enumerable.Range(0, count).Select(number => SpriteOf(prop.Copy(look(number))))];
    }

    /// <summary>What shows it, for a behaviour of another object that changes its picture.</summary>
    public SpriteRenderer Renderer
    {
        get
        {
            Show(prop!);
            return sceneObject.Get<SpriteRenderer>()!;
        }
    }

    /// <summary>An animation that graphs play by its name.</summary>
    public ObjectBuilder State(string name, float seconds, params Cut[] frames) => State(name, new Animation(seconds) { Frames = frames });

    /// <summary>An animation in which any things of the room take part.</summary>
    public ObjectBuilder State(string name, float seconds, IEnumerable<Cue> cues) => State(name, new Animation(seconds) { Cues = [.. cues] });

    /// <summary>An animation that goes round until another is played. Under the name "Idle" it does so from the start.</summary>
    public ObjectBuilder Loops(string name, float seconds, params Cut[] frames) => State(name, new Animation(seconds) { Frames = frames, Loops = true });

    /// <summary>When the one state has ended, the other follows by itself; where that is one of its kept states, it is kept.</summary>
    public ObjectBuilder Then(string state, string next) =>
        MoveCalled(state) is { } move ? Does(move with { Then = next }) : State(state, animations[state] with { Then = next });

    /// <summary>In those states it can't be touched: they need no second pictures with a line of light.</summary>
    public ObjectBuilder OutOfReach(params ReadOnlySpan<string> states)
    {
        foreach (var state in states)
            State(state, animations[state] with { IsOutOfReach = true });
        return this;
    }

    /// <summary>So many seconds into that state, all graphs hear the event.</summary>
    public ObjectBuilder Raises(string state, float at, string eventName)
    {
        sceneObject.GetOrAdd<AnimEventToGraph>();
        return Tells(state, new(at, nameof(AnimEventToGraph.GraphEvent), eventName));
    }

    /// <summary>So many seconds into that state, the sound is heard.</summary>
    public ObjectBuilder Sounds(string state, float at, string sound)
    {
        var player = sceneObject.GetOrAdd<AnimPlaySound>();
        player.Sounds = [.. player.Sounds, sound];
        return Tells(state, new(at, nameof(AnimPlaySound.AnimEventListenerParam), player.Sounds.Count - 1));
    }

    /// <summary>Hangs under the camera and over the whole room: a close-up that is seen wherever the view has gone.</summary>
    public ObjectBuilder FixedToCamera()
    {
        (prop!.Layer, prop.Movable, prop.CoversPeople, isCloseUp) = (Layer.Back, true, true, true);
        prop.Size /= room.Picture.SizeAt(prop.Foot(room.Picture));
        sceneObject.SetParent(room.CameraObject);
        return this;
    }

    /// <summary>A picture that fades in is not seen before. Texts fade so too, but have to begin empty.</summary>
    public ObjectBuilder Fades(string name, float seconds, float from, float to)
    {
        if (prop != null)
            prop.Opacity ??= from;
        return State(name, new Animation(seconds) { Opacity = (from, to) });
    }

    /// <summary>Hidden until a graph holds it up before the view; it fades then, and when it is put away.</summary>
    public ObjectBuilder HeldUp() => Fades("Idle", Graph.PutAwaySeconds, 0, 1).Fades("IsPutAway", Graph.PutAwaySeconds, 1, 0).Hidden().NotSaved();

    /// <summary>Goes so far aside and down, in pixels; or comes from there to its place.</summary>
    public ObjectBuilder Moves(string name, float seconds, float x, float y, bool back = false, params Cut[] frames)
    {
        var there = new Vector2(x, -y) / Sprite.Unit;
        return State(name, new Animation(seconds) { Frames = frames, Way = back ? (there, Vector2.Zero) : (Vector2.Zero, there) });
    }

    public ObjectBuilder State(string name, Animation animation)
    {
        if (prop != null)
            prop.Movable = true;
        animations[name] = animation;
        if (sceneObject.Get<Animator>() == null)
            sceneObject.Add(new Animator { Controller = new AnimatorController().Add("Idle", new("Idle", 1)) });
        sceneObject.Get<Animator>()!.Controller!.Add(name, new AnimationClip(name, animation.Seconds));
        return this;
    }

    ObjectBuilder Tells(string state, ClipEvent happening) =>
        MoveCalled(state) is { } move
            ? Does(move with { Events = [.. move.Events, happening] })
            : State(state, animations[state] with { Events = [.. animations[state].Events, happening] });

    void TeachAnimations()
    {
        foreach (var (name, animation) in animations)
        {
            var clip = animation.Clip(name, this);
            if (animation.Then != null && sceneObject.Get<ObjectStates>() != null)
                clip = clip with { Events = [.. clip.Events, new(clip.Seconds, nameof(ObjectStates.Keep), animation.Then)] };
            var controller = sceneObject.Get<Animator>()!.Controller!.Add(name, clip);
            if (animation.Then is { } next)
                controller.Add(new Transition(name, next) { After = 1 });
        }
    }
}
