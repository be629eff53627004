namespace Lantern.Graphs;

/// <summary>The way to the monsignor's cell. Whoever has just been turned out of it thinks over why.</summary>
public sealed class ep2_room_monsignorCorridor : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints = [];

    public ep2_room_monsignorCorridor() => OnRoom(awake: () => AwakeWithVaraza(Spawpoints), start: Enter, exit: ExitAtOnce, debug: GiveDebugItems);

    async Chain Enter()
    {
        PlaySong(FlagBoolCheck("NIGHTMARE_FINISHED") ? "MUSIC_NIGHTMARE_WAKED" : "MUSIC_MONSIGNOR_CORRIDOR", loop: true);
        if (FlagBoolCheck("MONSIGNOR_CORRIDOR_HINT"))
        {
            await Think("OLD_VERARE_PUZZLE_HINT");
            FlagBoolSet("MONSIGNOR_CORRIDOR_HINT", false);
        }
        RoomStartDone();
    }
}
