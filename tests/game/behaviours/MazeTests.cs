using static Lantern.Ep6MazeRoomType;

namespace Lantern.Tests;

public sealed class MazeTests
{
    public MazeTests() => TestWorld.Open();

    static FlagsManager Flags => GameManager.Instance.Flags;

    /// <summary>Room 3 leads left to 2 and right to 5.</summary>
    [Theory]
    [InlineData(3, 5, "right")]
    [InlineData(3, 2, "left")]
    [InlineData(3, 9, "right")]
    [InlineData(0, 0, "tricked_sp_right")]
    public void One_enters_where_one_came_from(int room, int from, string place)
    {
        Flags.SetFlagNumber("MAZE_ROOM_INDEX", room);
        Flags.SetFlagNumber("MAZE_PREV_ROOM_INDEX", from);
        World.Current.Scenes.Add("ep6_maze", () => []);
        NodeFixtures.Place("tricked_sp_right");
        NodeFixtures.Place("maze", new Ep6MazePuzzle());
        var (left, right) = (new SceneObject("door left"), new SceneObject("door right"));
        RoomConfiguration[] rooms =
        [
            new(1, new() { RightDoor = true, RightDoorDestination = 3 }),
            new(
                3,
                new()
                {
                    LeftDoor = true,
                    LeftDoorDestination = 2,
                    RightDoor = true,
                    RightDoorDestination = 5,
                }
            ),
        ];
        var other = NodeFixtures.Place("other", new Ep6MazeRoomType { Rooms = [new(7, new())] });
        NodeFixtures.Place(
            "branch",
            new Ep6MazeRoomType
            {
                Rooms = rooms,
                DoorLeft = left,
                DoorLeftSpawnpoint = new("left"),
                DoorRight = right,
                DoorRightSpawnpoint = new("right"),
            }
        );
        new Act_Ep6MazeCheckBranches().In();
        new Act_Ep6MazeGetSpawnPoint().In(out var point);
        Assert.Equal((place, false), (point?.Name, other.Active));

        new Act_Ep6MazeDoorClick().In(right);
        Assert.Equal((room == 3 ? 5 : 3, 1), (Flags.GetFlagNumber("MAZE_ROOM_INDEX"), Flags.GetFlagNumber("MAZE_TOTAL_ROOMS")));
        Assert.Equal("ep6_maze", GameManager.Instance.RoomBeingLoaded);
    }
}
