using static Lantern.Art.Caverns;
using static Lantern.Ep6MazeRoomType;

namespace Lantern.Rooms;

/// <summary>All rooms of the maze: four lay-outs, of which one is left at every visit. The piano shows the way to the bridge.</summary>
public sealed partial class ep6_maze : RoomScene
{
    const int None = -1;
    const int Archway = 10;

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

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Floor(Ground.Slabs);

        var cave = Place("CAVE", Moods.Cellar, 860, Ground.Cobbles, CaveWall());
        Layout(cave, caves, Way(440, "CAVE_LEFT", CaveMouth(2)), Way(900, "CAVE_CENTER", CaveMouth(3)), Way(1470, "CAVE_RIGHT", CaveMouth(4)));
        var vault = Place("VAULT", Moods.Ember, 960, Ground.Slabs, VaultWall(), Cover.Stone);
        Layout(vault, vaults, Way(320, "VAULT_LEFT", OpenArch()), Way(960, "VAULT_CENTER", OpenArch()), Way(1600, "VAULT_RIGHT", OpenArch()));
        var bridge = Place("BRIDGE", Moods.Night, 960, Ground.Boards, Chasm());
        Layout(bridge, [Chamber(18, 9, None, 17)], Way(120, "BRIDGE_LEFT", CaveMouth(5)), null, Way(1800, "BRIDGE_RIGHT", CaveMouth(6)));
        var archway = Place("ARCHWAY", Moods.Cellar, 1400, Ground.Slabs, VaultWall(bays: 4), Cover.Stone);
        Layout(archway, [Chamber(Archway, 22, None, None)], Way(240, "ARCHWAY_LEFT", OpenArch()), null, null);

        // the way in is a way out only for as long as he is not lost
        var tricked = Stand(1530, CaveMouth(7), "DOOR_MAZE_TUNNEL").LeadsTo<ep6_tunnel>(null, new ep6_maze_tricked_door_Component()).StandsOpen().TakesTurns();
        Point(1530, 660, "tricked_sp_right").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });
        Only([1], tricked);

        // what tells one room from the next
        Only([1, 4, 12], At(680, 660, Rock(300, 150, 2)));
        Only([2, 7, 17], At(1190, 660, Rock(240, 230, 5)));
        Only([3, 16, 19], At(1250, 650, LanternPost()));
        Only([5, 14, 22], At(640, 640, Barrel()));
        Only([6, 11, 21], At(1330, 640, Crate()));
        Only([18], Area("TRG_PIANO", 620, 120, new ep6_maze_trg_piano_Component()));
        foreach (var (room, x) in (ReadOnlySpan<(int, float)>)[(12, 960), (16, 440), (17, 440), (18, 120)])
            Point(x, 540, $"PIANO_POSITION_{room}");

        AddFinds();
        BuildArchway();
        Front(90, 1100, Rock(620, 420, 4));
        Front(1850, 1100, Rock(560, 380, 7));
        WalkMapObject.With(new Ep6MazeUpdateFloor());
        Runs(new Ep6MazePuzzle(), new ep6_room_maze_Component());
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

    ObjectBuilder Place(string name, Mood mood, float light, Ground ground, Cut wall, Cover cover = Cover.Plain) => PictureGroup($"GFX_{name}", () =>
        {
            Mood = mood;
            Backlight(light, 400, 1200);
            Floor(ground);
            Wall(cover);
            Hang(960, 622, wall).Size(1 / Picture.SizeAt(Picture.WallFoot));
            Fog(480, 700, .35f);
        });

    (SceneObject Door, SceneObject Entry) Way(float x, string name, Cut look) =>
        (Stand(x, look, $"DOOR_{name}").LeadsTo<ep6_maze>(null, new ep6_maze_door_Component()).StandsOpen().TakesTurns(), Spawns[^1]);

    void Layout(ObjectBuilder picture, RoomConfiguration[] rooms, params (SceneObject Door, SceneObject Entry)?[] ways)
    {
        var layout = Point(0, 0)
            .With(
                new Ep6MazeRoomType
                {
                    Rooms = rooms,
                    Background = picture,
                    DoorLeft = ways[0]?.Door,
                    DoorLeftSpawnpoint = ways[0]?.Entry,
                    DoorCenter = ways[1]?.Door,
                    DoorCenterSpawnpoint = ways[1]?.Entry,
                    DoorRight = ways[2]?.Door,
                    DoorRightSpawnpoint = ways[2]?.Entry,
                }
            );
        picture.Object.SetParent(layout);
        foreach (var way in ways)
            way?.Door.SetParent(layout);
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
