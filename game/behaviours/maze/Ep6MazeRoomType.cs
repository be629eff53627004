namespace Lantern;

/// <summary>One lay-out of the maze, shared by several of its rooms.</summary>
public sealed class Ep6MazeRoomType : Behaviour
{
    const string CameFromFlag = "MAZE_PREV_ROOM_INDEX";
    const string DoorsFlag = "MAZE_TOTAL_ROOMS";

    Ep6MazePuzzle? mazePuzzle;
    RoomConfiguration? current;

    public RoomConfiguration[] Rooms { get; set; } = [];
    public SceneObject? DoorLeft { get; set; }
    public SceneObject? DoorLeftSpawnpoint { get; set; }
    public SceneObject? DoorCenter { get; set; }
    public SceneObject? DoorCenterSpawnpoint { get; set; }
    public SceneObject? DoorRight { get; set; }
    public SceneObject? DoorRightSpawnpoint { get; set; }
    public SceneObject? Background { get; set; }

    static FlagsManager Flags => GameManager.Instance.Flags;

    /// <summary>The room that is shown takes its doors and its picture; a lay-out that has no such room goes.</summary>
    public void CheckIfRequired()
    {
        current = Array.Find(Rooms, room => room.Index == (mazePuzzle?.RoomIndex ?? -1));
        if (current == null)
        {
            Object.Active = false;
            return;
        }
        Close(DoorLeft, current.Doors.LeftDoor);
        Close(DoorRight, current.Doors.RightDoor);
        Close(DoorCenter, current.Doors.CenterDoor);
        if (Background == null || Camera.Main?.Get<RoomCamera>() is not { } camera)
            return;
        camera.BoundObject = Background;
        camera.PrecalcBounds();
    }

    /// <summary>The door that leads back to where the player comes from; a trick lies at the very first.</summary>
    public SceneObject? GetSpawnPoint()
    {
        if (current is not { Doors: var doors })
            return null;
        var from = (int)Flags.GetFlagNumber(CameFromFlag);
        if (from == 0 && current.Index == 1)
            return World.Current.Find("tricked_sp_right");
        if (doors.LeftDoor && doors.LeftDoorDestination == from)
            return DoorLeftSpawnpoint;
        if (doors.CenterDoor && doors.CenterDoorDestination == from)
            return DoorCenterSpawnpoint;
        if (doors.RightDoor)
            return DoorRightSpawnpoint;
        return doors.LeftDoor ? DoorLeftSpawnpoint
            : doors.CenterDoor ? DoorCenterSpawnpoint
            : null;
    }

    public void NavigateThroughDoor(SceneObject door)
    {
        if (current is not { Doors: var doors })
            return;
        var destination =
            door == DoorLeft ? doors.LeftDoorDestination
            : door == DoorCenter ? doors.CenterDoorDestination
            : doors.RightDoorDestination;
        Flags.SetFlagNumber(CameFromFlag, current.Index);
        Flags.SetFlagNumber(Ep6MazePuzzle.RoomFlag, destination);
        Flags.SetFlagNumber(DoorsFlag, Flags.GetFlagNumber(DoorsFlag) + 1);
        GameManager.Instance.LoadRoom(Ep6MazePuzzle.Scene, true);
    }

    protected override void OnCreate() => mazePuzzle = World.Current.Find<Ep6MazePuzzle>();

    static void Close(SceneObject? door, bool exists)
    {
        if (!exists)
            door?.Active = false;
    }

    /// <summary>A room of the maze, by its number.</summary>
    public sealed record RoomConfiguration(int Index, DoorConfiguration Doors)
    {
        public override string ToString() => $"Room Index: {Index}";
    }

    /// <summary>Which doors it has, and to which room each leads.</summary>
    public sealed record DoorConfiguration
    {
        public bool LeftDoor { get; init; }
        public int LeftDoorDestination { get; init; } = -1;
        public bool CenterDoor { get; init; }
        public int CenterDoorDestination { get; init; } = -1;
        public bool RightDoor { get; init; }
        public int RightDoorDestination { get; init; } = -1;
    }
}
