/*
 * Opens a room in darkness and hands it over after a slow fade. Arrange hides twelve scene objects
 * by name, and Start plays the looping song behind a seven-second fade.
 */
namespace Lantern.Graphs;

/// <summary>In the dark behind the curtain, the inspector is shown again and again.</summary>
public sealed class ep5_room_escapeTheRoomNightmare : Ep5RoomGraph
{
    protected override async Chain Arrange()
    {
        string[] unlit =
        [
            "VARAZA_LIGHT1",
            "VARAZA_LIGHT2",
            "VARAZA_LIGHT3",
            "VARAZA_LIGHT4",
            "VARAZA_LIGHT5",
            "VARAZA_LIGHT_FINAL",
            "INT_VARAZA1",
            "INT_VARAZA2",
            "INT_VARAZA3",
            "INT_VARAZA4",
            "INT_VARAZA5",
            "VARAZA_FINAL",
        ];
        foreach (var name in unlit)
            MakeInvisible(name);
    }

    protected override async Chain Start()
    {
        CutsceneStart();
        // Nothing here shows the inventory again, so it stays hidden after the cutscene ends.
        ShowInventory(false);
        PlaySong("SONG_ESCAPENIGHT", true);
        await FadeIn(7);
        CutsceneEnd();
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        // The song is silenced first, because the exit itself does not wait.
        PlaySong("SILENCE_SONG", false);
        return ExitAtOnce();
    }
}
