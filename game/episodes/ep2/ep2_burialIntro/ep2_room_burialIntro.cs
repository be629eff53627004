namespace Lantern.Graphs;

/// <summary>Zavavir is buried, and Varaza takes it down in ten lines.</summary>
public sealed class ep2_room_burialIntro : Graph
{
    const int Lines = 10;
    const int RibbonTurns = 8;
    const int CrowsTurn = 9;

    public ep2_room_burialIntro() => OnRoom(awake: async () => RoomAwakeDone(), start: Bury, exit: () => ExitStopping(0, "FX_AMBIENCE_BURIAL"));

    async Chain Bury()
    {
        ShowInventory(false);
        PlaySong("MUSIC_BURIAL", loop: true);
        PlaySound("FX_AMBIENCE_BURIAL", loop: true);
        await Delay(3);
        CutsceneStart();
        for (var line = 1; line <= Lines; line++)
        {
            if (line == RibbonTurns)
                _ = SetAnimatorState("wreath", "RibbonTurns");
            if (line == CrowsTurn)
            {
                _ = SetAnimatorState("grave", "Filled");
                _ = SetAnimatorState("crows", "TurnRound");
            }
            await ShowMonologue("DURADA_BURIAL_" + line.ToString("00"));
        }
        InventoryRemoveItem("INV_LENS");
        CutsceneEnd();
        LoadRoom("ep2_interlude", fadeOut: true);
    }
}
