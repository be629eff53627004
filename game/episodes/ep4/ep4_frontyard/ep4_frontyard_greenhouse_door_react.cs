/*
 * Unbars the greenhouse: the hotspot goes off, the bar is lifted, and the way in is enabled,
 * though the door itself is still to be pushed.
 */
namespace Lantern.Graphs;

/// <summary>He lifts the bar of the greenhouse.</summary>
public sealed class ep4_frontyard_greenhouse_door_react : Graph
{
    public ep4_frontyard_greenhouse_door_react() => OnReact(LiftLatch);

    async Chain LiftLatch()
    {
        DisableObject(Self);
        CutsceneStart();
        PlaySound("FX_GH_LATCH");
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        _ = SetAnimatorState("wood-closed", "IsLifted");
        // Matches the length of "IsLifted", so the moving bar gives way to the resting one just as
        // it lands.
        await Delay(.5f);
        _ = PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);
        DisableObject("wood-closed");
        EnableObjects("wood-open", "INT_GREENHOUSE_DOOR_2", "DOOR_FRONTYARD_GREENHOUSE");
        await Think("GREENHOUSE_LATCH_OPENED");
        CutsceneEnd();
        ReactDone();
    }
}
