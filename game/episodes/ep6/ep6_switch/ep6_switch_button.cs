namespace Lantern.Graphs;

/// <summary>Throws the lever. When it is the last, the jar is seen to fall in the garden.</summary>
public sealed class ep6_switch_button : Graph
{
    public ep6_switch_button() => OnReact(Throw);

    async Chain Throw()
    {
        CutsceneStart();
        var number = Levers.In(FlagStringGet("SWITCH_ROOM_LAST"));
        var wasUp = GetState("GFX_SWITCH_" + number) == "SideA";
        await SetState("GFX_SWITCH_" + number, wasUp ? "TurningToB" : "TurningToA");
        var side = wasUp ? "SideB" : "SideA";
        _ = SetState("GFX_SWITCH_" + number, side);
        _ = SetState(Levers.Picture(number), side);
        FlagStringSet($"SWITCH_{number}_STATE", side);
        if (!FlagBoolCheck("STATUES_SOLVED") && IsSolved())
        {
            await SetAnimatorState("GFX_JAR_FALLS", "Falls");
            await Think("JAR_HEARD");
            ShowInventory(false);
        }
        CutsceneEnd();
        ReactDone();
    }

    bool IsSolved() =>
        Nested<ep6_check_switchs>().In("GFX_GARDEN_STATUE1", "GFX_GARDEN_STATUE2", "GFX_GARDEN_STATUE3", "GFX_GARDEN_STATUE4", "GFX_GARDEN_STATUE5");
}
