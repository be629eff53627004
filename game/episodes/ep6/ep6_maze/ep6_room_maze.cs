/*
 * Handles arrival, start and leaving for the maze scene. Awake picks floor sound, figure, entry
 * point and camera speed, mostly by the room index; Start adds a thought in room 10; Exit stops
 * the sounds that must not go along.
 */
namespace Lantern.Graphs;

/// <summary>One scene for every room of the maze; a flag says which it is this time.</summary>
public sealed class ep6_room_maze : Graph
{
    public ep6_room_maze() => OnRoom(Awake, Start, Exit);

    static int Index => (int)FlagNumberGet("MAZE_ROOM_INDEX");

    async Chain Awake()
    {
        MazeCheckBranches();
        if (Index == 8)
            SetFloorMaterial("FS_WATER");
        else if (Index == 18)
            SetFloorMaterial("FS_TILE");
        // In rooms 11 and 18 he comes as the figure without the lantern, and the camera limit is
        // 2.2 instead of 1.
        var isLit = Index is 11 or 18;
        var entry = PreviousRoomIs("ep6_piano") ? FindObject("piano_sp") : MazeGetSpawnPoint();
        await SpawnCharacter(isLit ? "zizuvuraz" : "zizuvurazLantern", entry, out var doctor);
        SetRoomCameraParameters(xMaxSpeed: isLit ? 2.2f : 1);
        CameraFollowObject(doctor, true);
        SetPlayerCharacter("", doctor);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        Nested<mansion_nomusic_zone>().In();
        MazeCheckBranches();
        if (Index == 10)
        {
            ShowInventory(false);
            CutsceneStart();
            await Delay(1.5f);
            await Think("ARCHWAY_FIRST_TIME");
            CutsceneEnd();
        }
        RoomStartDone();
    }

    async Chain Exit()
    {
        // The next maze room is this same scene loaded again, so these two sounds play on from
        // door to door.
        if (!NextRoomIs("ep6_maze"))
        {
            StopSound("AMB_MAZE_INNER", 1);
            StopSound("SFX_MAZE_PIANO", 1);
        }
        StopSound("AMB_MONSTER", 1);
        StopSound("SFX_MONSTER_BREATHE", 1);
        StopSound("AMB_MONSTER_TENSION", 1);
        RoomExitDone();
    }
}
