namespace Lantern.Tests;

// From room to room.
public sealed partial class Robot
{
    /// <summary>A shut door takes one tap more, a bolted one two, and so does one that is looked at before it is used.</summary>
    const int MostTapsOnDoor = 4;

    const int MostDoors = 40;

    /// <summary>By the shortest way that lets him through, and until the room has told what it has to tell.</summary>
    public void GoTo(string room)
    {
        if (!TryGoTo(room))
            throw new Stuck($"no way leads to {room}; from here there are {string.Join(", ", Routes.Here.Select(way => $"{way.Thing} to {way.To}"))}");
    }

    public bool TryGoTo(string room)
    {
        var barred = new HashSet<(string, string)>();
        for (var doors = 0; doors < MostDoors; doors++)
        {
            Next(room, nameof(GoTo));
            AwaitControl(orRoom: room);
            if (Here == room)
            {
                Settle();
                // the last taps of a restless player may have been leading him out already
                if (Here == room || doors > 0 || Restlessness == null)
                    return true;
                continue;
            }
            if (Routes.FirstStepTo(room, barred) is not { } way)
                return false;
            if (!TryWay(way))
                barred.Add((way.From, way.Thing));
        }
        return false;
    }

    /// <summary>To a room next door, whatever other ways there are.</summary>
    public void GoThrough(string room)
    {
        Next(room);
        AwaitControl();
        var way = Routes.Here.Where(way => way.To == room).MinBy(way => way.Cost) ?? throw new Stuck("no door leads there");
        if (!TryWay(way))
            throw new Stuck($"{way.Thing} does not let him through");
        Settle();
    }

    bool TryWay(Way way)
    {
        var before = arrivals;
        for (var tries = 0; tries < MostTapsOnDoor && arrivals == before && Sees(way.Thing); tries++)
        {
            if (way.Kind == Way.Kinds.Area)
                WalkTo(way.Thing);
            else
                Tap(way.Thing);
            Await(() => IsSteady || arrivals != before, "the next room");
        }
        return arrivals != before;
    }
}
