/*
 * Runs the forest in its two states, dark and lamplit. Start sends BACKGROUND_CONTROL on entry,
 * and LightUp answers it, doing nothing until he has the lamp.
 */
namespace Lantern.Graphs;

/// <summary>He comes through in the dark; the lamp shows later what he walked past.</summary>
public sealed class ep4_room_forest : Ep4LampRoomGraph
{
    public ep4_room_forest()
    {
        OnRoom(AwakeByLamp, Start, () => ExitLeavingBehind("FX_AMBIENCE_FOREST"), Debug);
        OnCustomEvent("BACKGROUND_CONTROL", LightUp);
    }

    async Chain Start()
    {
        SendCustomEvent("BACKGROUND_CONTROL");
        PlaySound("FX_AMBIENCE_FOREST", loop: true);
        if (Once("first_time_arrive_forest"))
        {
            CutsceneStart();
            await RoomIsSeen();
            await ThinkInCutscene("FOREST_ARRIVE");
        }
        RoomStartDone();
    }

    async Chain LightUp()
    {
        if (!HasLamp)
            return;
        // Stands before the Once check, so it is repeated at each call with the lamp; the change
        // of scenery below happens a single time.
        EnableObject("CMB_DEER");
        if (!Once("deer_first_time"))
            return;
        DisableObject("background-no-lamp");
        EnableObjects("background", "INT_DEER", "dead-deer", "trigger_deer", "NavObstacle");
    }

    async Chain Debug()
    {
        await GiveDebugItems();
        // With the lamp he is placed as if coming back from the yard.
        if (HasLamp)
            SetPreviousRoom("ep4_frontyard");
    }
}
