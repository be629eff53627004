namespace Lantern.Tests;

/// <summary>Finds the way from room to room by the doors that their plans have.</summary>
static class Routes
{
    static readonly Dictionary<string, Way[]> planned = [];

    /// <summary>Those of this room that can be tried now.</summary>
    public static IEnumerable<Way> Here =>
        WaysOf(World.Current.ActiveScene, World.Current.Objects.Where(thing => thing.Get<Collider>() is { IsLive: true }))
            .Where(way => way.Kind != Way.Kinds.Story);

    /// <summary>The first step of the cheapest route from this room; none if there is no route.</summary>
    /// <param name="barred">Room and thing of the ways that were tried in vain.</param>
    public static Way? FirstStepTo(string goal, IReadOnlySet<(string, string)> barred)
    {
        var reached = new HashSet<string> { World.Current.ActiveScene };
        var open = new PriorityQueue<(Way First, string Room), int>();
        foreach (var way in Here.Where(IsOpen))
            open.Enqueue((way, way.To), way.Cost);
        while (open.TryDequeue(out var route, out var cost))
        {
            if (route.Room == goal)
                return route.First;
            if (!reached.Add(route.Room))
                continue;
            foreach (var way in Planned(route.Room).Where(IsOpen))
                open.Enqueue((route.First, way.To), cost + way.Cost);
        }
        return null;

        bool IsOpen(Way way) => !barred.Contains((way.From, way.Thing)) && EpisodeId.Of(way.To) == EpisodeId.Of(goal);
    }

    static Way[] Planned(string room)
    {
        if (!planned.TryGetValue(room, out var ways))
            planned[room] = ways = [
                .. WaysOf(
                    room,
                    ((RoomScene)Activator.CreateInstance(PlanOf(room)!)!).Make().Objects.SelectMany(thing => thing.Below(inactive: true)).Distinct()
                ),
            ];
        return ways;
    }

    static IEnumerable<Way> WaysOf(string room, IEnumerable<SceneObject> things) =>
        from thing in things
        from name in RoomsNamedBy(thing)
        let plan = PlanOf(name)
        where plan != null && plan.Name != room
        select new Way(room, plan.Name, thing.Name, KindOf(thing))
        {
            IsLocked = thing.Get<Door>() is { IsLocked: true, AlwaysOpen: false },
            StartsHidden = thing.Get<ObjectDeactivable>() is { EnabledAtStartup: false },
        };

    static IEnumerable<string> RoomsNamedBy(SceneObject thing) =>
        thing
            .GetAll<GraphComponent>()
            .SelectMany(NameReferences.Of)
            .Where(name => name.Kind == Named.Room)
            .Select(name => name.Name)
            .Prepend(thing.Get<Door>()?.Room ?? "")
            .Where(name => name != "");

    static Way.Kinds KindOf(SceneObject thing) =>
        thing.Get<Usable>() switch
        {
            Door => Way.Kinds.Door,
            InteractiveObject => Way.Kinds.Hotspot,
            null when thing.Get<Collider>() != null => Way.Kinds.Area,
            _ => Way.Kinds.Story,
        };

    /// <summary>Of the game, or of the tests' own rooms.</summary>
    static Type? PlanOf(string room) =>
        new[] { typeof(RoomScene), typeof(Routes) }
            .Select(known => known.Assembly.GetType($"{typeof(RoomScene).Namespace}.{room}", throwOnError: false, ignoreCase: true))
            .FirstOrDefault(plan => plan?.IsSubclassOf(typeof(RoomScene)) == true);
}
