namespace Lantern.Graphs;

/// <summary>When bowl and window are ready, he says once why he does not stay to watch.</summary>
public sealed class ep1_servantsRoom_door_leave : Graph
{
    public ep1_servantsRoom_door_leave() => OnDoorOpen(Leave);

    async Chain Leave()
    {
        if (FlagBoolCheck("CROW_IN_BOWL") && FlagBoolCheck("ROSARY_IN_WINDOW") && Once("TABLE_LAID_FOR_CAT"))
            await ThinkInCutscene("TABLE_LAID_SAY");
        LoadRoom("ep1_baseFloorCorridor", fadeOut: true);
    }
}
