namespace Lantern.Graphs;

/// <summary>With every board on its altar, the way down stands open.</summary>
public sealed class ep7_room_ruinedChapel : Season2RoomGraph
{
    /// <summary>What may be seen on an altar from the nave; the first is none.</summary>
    public static readonly string[] Boards = ["None", "Eye", "Bird", "Water", "Flame"];

    protected override void Arrange()
    {
        if (FlagBoolCheck("ALTAR_PUZZLE_SOLVED"))
        {
            DisableObject("INT_CHAPEL_DOORWAY");
            EnableObject("DOOR_RUINEDCHAPEL_PASSAGE");
        }
        if (PreviousRoomIs("ep7_ruinedChapelAltar"))
            StepBack();
    }

    /// <summary>From the altar that he has looked at last. When all is done, he stands where he sees the way open.</summary>
    void StepBack()
    {
        for (var altar = 1; altar <= 4; altar++)
            _ = SetState($"GFX_CHAPEL_BOARD{altar}", Boards[(int)FlagNumberGet($"ALTAR_PUZZLE_ALTAR{altar}") + 1]);
        var last = FlagStringGet("CHAPEL_ALTAR_SYMBOL");
        if (!FlagBoolCheck("ALTAR_PUZZLE_SOLVED"))
            TeleportCharacter("", FindObject($"BEFORE_ALTAR{last}"), last is "1" or "2" ? Orientation.NormalLeft : Orientation.NormalRight);
    }

    protected override async Chain Start()
    {
        ShowInventory(false);
        if (Once("CHAPEL_FIRST_TIME"))
            await Remark("CHAPEL_FIRST_TIME");
        else if (FlagFirstTime("ALTAR_PUZZLE_SOLVED", true, "_CHAPEL"))
        {
            _ = SetAnimatorState("DOOR_RUINEDCHAPEL_PASSAGE", "Opens");
            await Remark("CHAPEL_WAY_OPEN");
        }
        RoomStartDone();
    }

    async Chain Remark([Names(Named.Thought)] string phrase)
    {
        CutsceneStart();
        await Delay(1.5f);
        await Think(phrase);
        ShowInventory(false);
        CutsceneEnd();
    }
}
