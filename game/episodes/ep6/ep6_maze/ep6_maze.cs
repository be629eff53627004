using static Lantern.Art.Ep6Underground;
using static Lantern.Ep6MazeRoomType;

namespace Lantern.Rooms;

/// <summary>All rooms of the maze: rock, then water, a bridge, and brick. Each is a picture of its own, round one thing to steer by.</summary>
public sealed partial class ep6_maze : RoomScene, IDependsOnGame
{
    const int None = -1;
    const int Archway = 10;
    const int Bridge = 18;
    const int Foot = 640;

    /// <summary>The room that he is entering; only that is built. Without a game, as for the check, all rooms' things stand in the first.</summary>
    int? entered;

    // Each room with the rooms behind its left, centre and right door.
    static readonly RoomConfiguration[] caves =
    [
        Chamber(1, 2, None, None),
        Chamber(2, 3, 4, 1),
        Chamber(3, 5, None, 2),
        Chamber(4, 6, 7, 2),
        Chamber(5, None, 8, 3),
        Chamber(6, 16, None, 4),
        Chamber(7, 12, None, 4),
        Chamber(8, None, None, 5),
        Chamber(12, 13, 16, 7),
        Chamber(13, None, None, 12),
        Chamber(16, 17, 12, 6),
        Chamber(17, 18, None, 16),
    ];

    static readonly RoomConfiguration[] vaults =
    [
        Chamber(9, 11, 14, 18),
        Chamber(11, 15, None, 9),
        Chamber(14, 19, None, 9),
        Chamber(15, None, None, 11),
        Chamber(19, 20, 21, 14),
        Chamber(20, None, None, 19),
        Chamber(21, 22, None, 19),
        Chamber(22, 23, Archway, 21),
        Chamber(23, None, None, 22),
    ];

    int Shown => entered ?? 1;

    protected override void Build()
    {
        entered = IsMadeForTools ? null : EnteredRoom();
        Depth(back: Foot, far: .66f, near: .78f, tone: .1f);
        Walk = "60,652 1860,652 1860,800 60,800";
        PaintRoom();
        AddLandmarks();
        AddWays();
        AddFinds();
        if (IsIn(Archway))
            BuildArchway();
        if (IsFlooded)
            Flood();
        if (IsIn(16))
            AddHole(); // after the water, which would mirror its view

        foreach (var (room, x) in (ReadOnlySpan<(int, float)>)[.. towardsPiano, (Bridge, 120)])
            Point(x, 540, $"PIANO_POSITION_{room}");
        WalkMapObject.With(new Ep6MazeUpdateFloor());
        Runs(new Ep6MazePuzzle(), new ep6_room_maze_Component());
    }

    static int? EnteredRoom() => GameManager.Instance is { Ready: true } game ? Math.Max(1, (int)game.Flags.GetFlagNumber(Ep6MazePuzzle.RoomFlag)) : null;

    bool IsIn(params ReadOnlySpan<int> rooms) => entered is not { } room || rooms.Contains(room);

    void AddWays()
    {
        Layout("CAVE", caves, (300, Cleft(-.08f)), (960, Cleft()), (1620, Cleft(.08f)));
        Layout("VAULT", vaults, (300, Passage(-12)), (960, Passage()), (1620, Passage(12)));
        Layout("BRIDGE", [Chamber(Bridge, 9, None, 17)], (140, Passage(-12)), null, (1760, Cleft(.08f)));
        Layout("ARCHWAY", [Chamber(Archway, 22, None, None)], (190, Passage(-12).Sized(1.3f)), null, null);
        if (!IsIn(1))
            return;

        // the way in is a way out only for as long as he is not lost
        var tricked = Opening(1620, Cleft(.08f), "DOOR_MAZE_TUNNEL");
        Only([1], tricked.LeadsTo<ep6_tunnel>(null, new ep6_maze_tricked_door_Component()).StandsOpen().TakesTurns());
        Point(1620, 664, "tricked_sp_right").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });
    }

    static RoomConfiguration Chamber(int index, int left, int centre, int right) =>
        new(
            index,
            new()
            {
                LeftDoor = left != None,
                LeftDoorDestination = left,
                CenterDoor = centre != None,
                CenterDoorDestination = centre,
                RightDoor = right != None,
                RightDoorDestination = right,
            }
        );

    ObjectBuilder Opening(float x, Cut look, string name) => Fixture(x, Foot, look, .06f, name).UsedFrom(x, 664);

    /// <summary>A named thing on the wall, in pixels.</summary>
    ObjectBuilder Fixture(float x, float y, Cut look, float tone, string name) => Hang(x, y, look, name).Size(1 / Picture.SizeAt(Foot)).Tone(tone);

    /// <param name="ways">Left, centre and right.</param>
    void Layout(string name, RoomConfiguration[] rooms, params (float X, Cut Look)?[] ways)
    {
        var built = rooms.Where(room => IsIn(room.Index)).Select(room => room.Doors).ToList();
        var left = Way($"{name}_LEFT", built.Any(doors => doors.LeftDoor) ? ways[0] : null);
        var centre = Way($"{name}_CENTER", built.Any(doors => doors.CenterDoor) ? ways[1] : null);
        var right = Way($"{name}_RIGHT", built.Any(doors => doors.RightDoor) ? ways[2] : null);
        var layout = Point(0, 0)
            .With(
                new Ep6MazeRoomType
                {
                    Rooms = rooms,
                    DoorLeft = left.Door,
                    DoorLeftSpawnpoint = left.Entry,
                    DoorCenter = centre.Door,
                    DoorCenterSpawnpoint = centre.Entry,
                    DoorRight = right.Door,
                    DoorRightSpawnpoint = right.Entry,
                }
            );
        foreach (var way in new[] { left, centre, right })
            way.Door?.SetParent(layout);
    }

    (SceneObject? Door, SceneObject? Entry) Way(string name, (float X, Cut Look)? way)
    {
        if (way is not var (x, look))
            return default;
        var door = Opening(x, look, $"DOOR_{name}").LeadsTo<ep6_maze>(null, new ep6_maze_door_Component()).StandsOpen().TakesTurns();
        // every room has a door of that name: to have been through one says nothing of the others
        door.Object.Get<Door>()!.FastTravelEnabled = false;
        return (door.Object, Spawns[^1]);
    }

    /// <summary>They are there in these rooms, and in no other.</summary>
    void Only(int[] rooms, params ReadOnlySpan<ObjectBuilder> things)
    {
        var group = Point(0, 0).With(new Ep6MazeDisableByIndex { RoomIndex = rooms });
        foreach (var thing in things)
        {
            thing.Object.SetParent(group);
            thing.Prop?.Movable = true;
        }
    }
}
