using SkiaSharp;

namespace Lantern.Rooms;

// What the player can do with it. Each use makes a scene object of its own, which begins hidden when the thing does;
// under the thing's own name it is one object with it. Somebody without a name takes that of his first use.
public sealed partial class ObjectBuilder
{
    /// <summary>Where the player comes back, when it is a way out.</summary>
    ObjectBuilder? entry;
    SKPoint? rally;

    /// <summary>Can be inspected, or reacts, as its graphs say; without one it is described: INT_CLOCK by the text CLOCK_DESC.</summary>
    public ObjectBuilder Hotspot(string name, params GraphComponent[] graphs)
    {
        if (graphs.Length == 0)
            graphs = [new QEV_interactive_inspect_Component { SENTENCE = name.Replace("INT_", "") + "_DESC" }];
        var use = new InteractiveObject { HasInspect = Hears<Node_InspectEvent>(graphs), HasReact = Hears<Node_ReactEvent>(graphs) };
        return Use(name, use, graphs);
    }

    public ObjectBuilder Hotspot(params GraphComponent[] graphs) => Hotspot(sceneObject.Name, graphs);

    /// <summary>Items can be used on it, and have a use there.</summary>
    /// <param name="wrong">What the player thinks when he tries an item that never fits here.</param>
    public ObjectBuilder AcceptsItems(string name, params ReadOnlySpan<(string Item, string Thought)> wrong)
    {
        if (name != sceneObject.Name || sceneObject.Get<CombinableObject>() is not { } target)
            return Use(name, new CombinableObject()).Refuses(wrong);
        target.YieldsToOthers = false;
        return Refuses(wrong);
    }

    /// <summary>What the player thinks when he tries these items on it, whatever else it is for.</summary>
    public ObjectBuilder Refuses(params ReadOnlySpan<(string Item, string Thought)> wrong)
    {
        foreach (var (item, thought) in wrong)
            Target.WrongObjects.Add(new(item, thought));
        return this;
    }

    /// <summary>What he thinks, if anything, when he tries an item on what his hands can do as well; then they do it.</summary>
    public ObjectBuilder NeedsNo(string item, string thought = "")
    {
        Target.WrongObjects.Add(new(item, thought, IsRightIdea: true));
        return this;
    }

    /// <summary>What he thinks of all other items there: on the dead, say, most of their own lines would be out of place.</summary>
    public ObjectBuilder RefusesOthers(string thought)
    {
        Target.PhraseForOthers = thought;
        return this;
    }

    /// <summary>Can be taken: the item's picture and its hot spot go together. He bends down only to what lies on the floor.</summary>
    public ObjectBuilder PickUp(string item, string thought = "")
    {
        if (sceneObject.Name == "")
            Called(item.Replace("INV_", "GFX_"));
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = item,
            SOUND_CatchingSoundID = "FX_TAKE",
            SENTENCE_POSTCATCH = thought,
            CrouchToCatch = prop is { Layer: Layer.Stage } && prop.Cut.Bounds().Top < 40,
            DisableAfterCatch = true,
            LookAt = this,
            Objects_To_Disable = [sceneObject.Name],
        };
        return Hotspot(sceneObject.Name.StartsWith("INT_") ? sceneObject.Name : item.Replace("INV_", "INT_"), take);
    }

    /// <summary>
    /// A door, named DOOR_HERE_THERE, with the place where one comes back. What is drawn is shut and opens to whoever tries it;
    /// with a graph that answers for a locked door it stays shut until a graph opens it. Where nothing is drawn there is nothing to shut.
    /// </summary>
    public ObjectBuilder LeadsTo<TRoom>(Cut? open = null, params GraphComponent[] graphs)
        where TRoom : RoomScene
    {
        var locked = Hears<Node_DoorLocked>(graphs);
        var door = new Door
        {
            Room = typeof(TRoom).Name,
            AlwaysOpen = prop == null && !locked,
            IsLocked = locked,
            HasLogicWhenOpen = Hears<Node_DoorOpen>(graphs),
            OpenOrientation = OpenOrientation(),
        };
        var named = sceneObject.Name.StartsWith("DOOR_");
        var way = Use(named ? sceneObject.Name : $"DOOR_{Short(room.Name)}_{Short(door.Room)}", door, graphs);
        if (open != null)
        {
            door.ClosedSprite = this;
            var opened = room.Hang(X, Y, open, way.Object.Name + "_open").Size(prop!.Size).Hidden();
            opened.HighlightsFor(door);
            door.OpenSprite = opened;
            prop.Movable = true;
        }
        return way.ComesBackFrom(door.Room);
    }

    /// <summary>A door that nobody can shut: an arch, a gate without wings.</summary>
    public ObjectBuilder StandsOpen()
    {
        sceneObject.Get<Door>()!.AlwaysOpen = true;
        return this;
    }

    /// <summary>A way out that is no door.</summary>
    public ObjectBuilder Exits<TRoom>()
        where TRoom : RoomScene
    {
        var there = typeof(TRoom).Name;
        var exit = Hotspot($"INT_EXIT_{Short(room.Name)}_{Short(there)}", new QEV_interactive_exit_area_react_Component { RoomToLoad = there });
        exit.Object.Get<InteractiveObject>()!.LeadsTo = there;
        return exit.ComesBackFrom(there);
    }

    /// <summary>Where the player stands to use it, when not right before it.</summary>
    public ObjectBuilder UsedFrom(float x, float y)
    {
        rally = new(x, y);
        return this;
    }

    /// <summary>For a spot that lies over a part of a larger drawing: that drawing has the line of light in its stead.</summary>
    public ObjectBuilder Highlights(ObjectBuilder drawing)
    {
        var use = sceneObject.Get<Usable>() ?? throw new InvalidOperationException($"{room.Name}: a spot is said to highlight something before it has a use");
        drawing.HighlightsFor(use);
        return this;
    }

    /// <summary>The hot spot, target, door or talk that was named last works without walking there.</summary>
    public ObjectBuilder WithoutWalking()
    {
        var uses = sceneObject.Behaviours.OfType<Usable>().ToList();
        if (uses.Count == 0)
            throw new InvalidOperationException($"{room.Name}: {sceneObject} has no use that could work without walking");
        uses.ForEach(use => use.SkipWalk());
        return this;
    }

    /// <summary>A way that nobody takes before he has stood before it.</summary>
    public ObjectBuilder ChosenFromNear()
    {
        sceneObject.Get<Usable>()!.IsChosenFromNear = true;
        return this;
    }

    /// <summary>What was named last is also used by the button that leads back.</summary>
    public ObjectBuilder LeadsBack()
    {
        sceneObject.Get<Usable>()!.LeadsBack = true;
        return this;
    }

    static bool Hears<T>(GraphComponent[] graphs)
        where T : GraphEventComponent => graphs.Any(graph => graph.Graph.Hears<T>());

    static string Short(string scene) => scene[(scene.IndexOf('_') + 1)..].ToUpperInvariant();

    ObjectBuilder Use(string name, Usable use, params GraphComponent[] graphs)
    {
        if (prop is { IsPerson: true } && sceneObject.Name == "")
            Called(name);
        var spot = name == sceneObject.Name ? this : room.Add(name, X, Y, prop);
        spot.With(use);
        foreach (var graph in graphs)
            spot.With(graph);
        if (use is not CombinableObject && !IsMerePassage(use, graphs))
            spot.With(new CombinableObject { YieldsToOthers = true });
        spot.Object.Layer = "Interactive";
        if (prop != null)
            prop.Movable = true;
        if (prop != null && use is not CombinableObject)
            HighlightsFor(use);
        if (spot == this)
            return this;

        spot.Outline = Outline;
        spot.Of = this;
        spot.rally = rally;
        spot.SharesMemory = SharesMemory;
        if (prop is { IsPerson: true } || sceneObject.Get<Door>() != null)
            spot.Object.SetParent(sceneObject); // goes where he goes, and shuts when the door does
        else if (sceneObject.Parent == null && sceneObject.Get<Usable>() == null)
            GiveDrawingsTo(spot);
        if (!StartsOn)
            spot.Hidden();
        return sceneObject.Get<ObjectDeactivable>() is { Persist: false } ? spot.NotSaved() : spot;
    }

    /// <summary>Nobody tries an item on the place where the picture ends.</summary>
    static bool IsMerePassage(Usable use, GraphComponent[] graphs) =>
        use is Door { AlwaysOpen: true } || Array.Exists(graphs, graph => graph is QEV_interactive_exit_area_react_Component);

    /// <summary>The drawing has the line of light for as long as that can be used.</summary>
    void HighlightsFor(Usable use)
    {
        prop!.Movable = prop.Touchable = true;
        sceneObject.GetOrAdd<HighlightOutline>().Uses.Add(use);
    }

    /// <summary>A drawing belongs to its first hot spot: graphs switch them off together.</summary>
    void GiveDrawingsTo(ObjectBuilder spot)
    {
        sceneObject.SetParent(spot);
        foreach (var part in parts.Where(part => part.Prop != null))
            part.Object.SetParent(spot);
    }

    ObjectBuilder ComesBackFrom(string there)
    {
        entry = room.Spawn(there, X, Y, IsLeft ? Right : Left);
        return this;
    }

    CombinableObject Target => sceneObject.Get<CombinableObject>() ?? throw new InvalidOperationException($"{room.Name}: {sceneObject} is no target for items");

    bool IsLeft => X < room.Picture.Width / 2f;

    /// <summary>How the player stands when he opens it: doors in the back wall are opened facing away.</summary>
    Orientation OpenOrientation() =>
        (prop is { Layer: Layer.Back }, IsLeft) switch
        {
            (true, true) => Orientation.UpLeft,
            (true, false) => Orientation.UpRight,
            (false, true) => Orientation.NormalLeft,
            (false, false) => Orientation.NormalRight,
        };
}
