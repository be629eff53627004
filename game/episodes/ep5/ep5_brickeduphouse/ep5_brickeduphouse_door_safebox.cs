namespace Lantern.Graphs;

/// <summary>While the safe is locked, its door leads to the dial.</summary>
public sealed class ep5_brickeduphouse_door_safebox : Graph
{
    public new SceneObject? LookAtDoor;

    public ep5_brickeduphouse_door_safebox() => OnDoorLocked(GoToDial);

    async Chain GoToDial()
    {
        LookAtObject(LookAtDoor);
        if (!FlagBoolCheck("SAFEBOX_CHECKED"))
        {
            await ThinkInCutscene("SAFEBOX");
            FlagBoolSet("SAFEBOX_CHECKED", true);
        }
        LoadRoom("ep5_safebox", true);
    }
}
