namespace Lantern.Graphs;

/// <summary>Counts the marked stars, and judges them when there are three.</summary>
public sealed class ep4_room_starrySky : Ep4RoomGraph
{
    int marked;

    public ep4_room_starrySky()
    {
        OnRoom(async () => RoomAwakeDone(), Start, Exit, GiveDebugItems);
        OnCustomEvent("BACKGROUND_RING_CONTROL", ShowSigns);
        OnCustomEvent("STAR_MARKED", Count);
        OnCustomEvent("STAR_UNMARKED", async () => marked--);
    }

    async Chain Start()
    {
        ShowInventory(false);
        StopSong(0.5f);
        SendCustomEvent("BACKGROUND_RING_CONTROL");
        RoomStartDone();
    }

    async Chain Exit()
    {
        ClearMarks();
        RoomExitDone();
    }

    async Chain ShowSigns()
    {
        if (!FlagBoolCheck("LENS_IN_TELESCOPE") || !Once("change_background"))
            return;
        DisableObject("background-nolens");
        EnableObject("simbols-lens");
    }

    async Chain Count()
    {
        if (++marked == 3)
            await (AllFlags("STAR4", "STAR7", "STAR25") ? Solve() : Refuse());
    }

    async Chain Solve()
    {
        CutsceneStart();
        SendCustomEvent("STAR_RIGHT_COMBINATION", toAll: true);
        await PlaySoundToEnd("FX_STARRYSKY_PUZZLESOLVED");
        await Think("STARRYSKY_PUZZLE_SOLVED");
        CutsceneEnd();
        LoadRoom("ep4_tower", fadeOut: true);
    }

    async Chain Refuse()
    {
        CutsceneStart();
        await Think("STARRYSKY_PUZZLE_WRONG");
        ClearMarks();
        CutsceneEnd();
        ShowInventory(false);
    }

    void ClearMarks()
    {
        marked = 0;
        SendCustomEvent("STAR_WRONG_COMBINATION", toAll: true);
    }
}
