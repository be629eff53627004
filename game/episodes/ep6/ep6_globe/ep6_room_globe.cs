namespace Lantern.Graphs;

/// <summary>Who has found the log has it at hand. The globe is seen open only from the library.</summary>
public sealed class ep6_room_globe : CloseUpGraph
{
    [Names(Named.Sound)]
    public string SolvedSound = "";

    public ep6_room_globe() => OnCustomEvent("PUZZLE_SOLVED", Solve);

    protected override void Begin()
    {
        if (FlagBoolCheck("LIBRARY_BOOK_INSPECTED"))
            EnableAllChildren("HELP");
        Nested<mansion_nomusic_zone>().In();
    }

    protected override async Chain Debug() => FlagBoolSet("LIBRARY_BOOK_INSPECTED", true);

    async Chain Solve()
    {
        FlagBoolSet("GLOBEPUZZLE_SOLVED", true);
        FlagBoolSet("DLG_HOUSEKEEPER_BY_ACTIVATE_TIN_SOLDIER_OPTION", false);
        CutsceneStart();
        PlaySound(SolvedSound);
        _ = SetAnimatorState("GFX_SAILED_GLOBE", "Opens");
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep6_library", true);
    }
}
