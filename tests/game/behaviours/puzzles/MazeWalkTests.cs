/*
 * Walks the maze by its doors, with the current room kept as a number in a flag. Go passes a row
 * of doors of one layout, and WakeMonster plays the scene that starts the chase. Two tests follow
 * whole routes, one jumps straight to the chase, and the last checks the map itself without
 * playing.
 */
namespace Lantern.Tests;

/// <summary>Through the maze, and away from what lives in it.</summary>
public sealed class MazeWalkTests : IDisposable
{
    readonly Robot player = new(Device.Mouse);

    static int Room => (int)GameManager.Instance.Flags.GetFlagNumber("MAZE_ROOM_INDEX");

    public void Dispose() => player.Dispose();

    [Fact]
    public void Who_turns_back_early_gets_out()
    {
        player.BeginMidway("ep6_maze");
        Go("CAVE", "LEFT RIGHT");
        player.Tap("DOOR_MAZE_TUNNEL");
        player.Arrive("ep6_tunnel");
    }

    [Fact]
    public void Who_is_lost_follows_the_piano_and_outruns_the_monster()
    {
        player.BeginMidway("ep6_maze");
        Go("CAVE", "LEFT LEFT LEFT CENTER RIGHT RIGHT RIGHT RIGHT");
        // After so many wrong doors the same tunnel door leads to room 3 of the maze instead of
        // outside.
        player.GoOn("DOOR_MAZE_TUNNEL");
        Assert.Equal(3, Room);

        Go("CAVE", "RIGHT CENTER LEFT");
        player.WalkTo("TRG_MAZE_NOISES");
        Go("CAVE", "LEFT");
        Assert.Equal("A piano, far away", player.Caption);
        // The empty caption must be seen first, or the next wait would be met by the showing that
        // has just been checked.
        player.Watch(() => player.Caption == "", "the end of the caption");
        player.Watch(() => player.Caption == "A piano, far away", "the piano again, which plays on");
        Go("CAVE", "LEFT");
        Assert.Equal("The piano, nearer", player.Caption);
        Go("CAVE", "LEFT");
        player.Tap("DOOR_BRIDGE_LEFT");
        Go("BRIDGE", "LEFT");
        Assert.Null(GameManager.Instance.Audio.GetPlayingSfx("SFX_MAZE_PIANO"));
        Go("VAULT", "CENTER LEFT CENTER LEFT CENTER");

        WakeMonster();
        player.WalkTo("TRG_MONSTER_FORE");
        var monster = Eyes.Find("Monster(Clone)");
        player.Watch(() => !monster.Get<MonsterBehavior>()!.Enabled, "the monster at the lantern");
        player.Rest(3);
        player.MakeFor("TRG_FINAL_SCENE");
        player.Arrive("ep6_credits");
        // Escape and capture both end in the credits, so only this flag tells them apart.
        Assert.False(player.Knows("MONSTER_CAUGHT_ZIZUVURAZ"));
    }

    [Fact]
    public void Who_stands_still_is_caught()
    {
        player.BeginMidway("ep6_maze");
        // The flag is set first and the maze loaded again after it, so that the room comes up as
        // number 10 without the long walk.
        GameManager.Instance.Flags.SetFlagNumber("MAZE_ROOM_INDEX", 10);
        GameManager.Instance.LoadRoom("ep6_maze", false);
        WakeMonster();
        player.Watch(() => player.Caption == "Heavy steps", "its steps");
        player.Arrive("ep6_credits");
        Assert.True(player.Knows("MONSTER_CAUGHT_ZIZUVURAZ"));
    }

    /// <summary>A door that leads somewhere has a door there that leads back.</summary>
    [Fact]
    public void No_way_ends_in_nothing()
    {
        // Maps each room to its three destinations. A repeated index already throws while the map
        // is built.
        var ways = new ep6_maze()
            .Make()
            .Objects.SelectMany(thing => thing.Get<Ep6MazeRoomType>()?.Rooms ?? [])
            .ToDictionary(
                room => room.Index,
                room => new[] { room.Doors.LeftDoorDestination, room.Doors.CenterDoorDestination, room.Doors.RightDoorDestination }
            );
        // Destinations of 0 or below are skipped. If room 3 led to 5, room 5 would have to list 3
        // behind any of its doors; a destination that does not exist throws at the lookup.
        Assert.All(ways, room => Assert.All(room.Value.Where(next => next > 0), next => Assert.Contains(room.Key, ways[next])));
    }

    /// <summary>
    /// Go("CAVE", "LEFT RIGHT") passes DOOR_CAVE_LEFT, then DOOR_CAVE_RIGHT. A change of layout on
    /// the way needs a new call.
    /// </summary>
    void Go(string layout, string doors)
    {
        foreach (var door in doors.Split(' '))
            player.GoOn($"DOOR_{layout}_{door}");
    }

    void WakeMonster()
    {
        player.Tap("arch_door_right");
        player.Tap("INT_ARCHWAY_NOTES");
        player.Tap("arch_door_right");
        player.AwaitControl();
    }
}
