namespace Lantern.Graphs;

/// <summary>The yard behind the house. Whoever follows the man in black straight through the hall meets the crows.</summary>
public sealed class ep3_room_backyard : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_backyard() => OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, ExitAtOnce, GiveDebugItems);

    async Chain Start()
    {
        if (FlagFirstTime("SECRET_CROWS_FAILED", false, ""))
            _ = MeetCrows();
        else
            RoomStartDone();
        if (FlagBoolCheck("ACTIVATE_PLAYLIST"))
        {
            StopSong(1);
            PlaySong("MUSIC_ANOTHER_AMBIENT", loop: true);
        }
        if (FlagBoolCheck("VIOLINIST_INSPIRED"))
        {
            DisableObject("INT_WINDOW");
            EnableObject("INT_WINDOW_2");
        }
    }

    async Chain MeetCrows()
    {
        // before the save, so that they are there when the game is continued
        EnableObject("CrowsSecret");
        SecretFound("SECRET_3_2");
        await Delay(0.7f);
        PlaySound("FX_SECRET_CROWS");
        RoomStartDone();
    }
}
