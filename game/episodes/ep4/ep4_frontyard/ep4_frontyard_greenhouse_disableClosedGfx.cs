/*
 * Answers the first try at the unbarred but still locked door: it swings open, is unlocked, and he
 * goes on through without a second click.
 */
namespace Lantern.Graphs;

/// <summary>He pushes the unbarred door open.</summary>
public sealed class ep4_frontyard_greenhouse_disableClosedGfx : Graph
{
    public ep4_frontyard_greenhouse_disableClosedGfx() => OnDoorLocked(Push);

    async Chain Push()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        PlaySound("FX_GH_DOOR");
        // Started here and awaited later, so the arm sinks while the door swings, yet is down
        // before control returns.
        var armSinks = PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);
        await SetAnimatorState("greenhouse-door", "Opens");
        DisableObject("greenhouse-door");
        DoorOpen("DOOR_FRONTYARD_GREENHOUSE");
        await armSinks;
        CutsceneEnd();
        GoOnThrough();
    }
}
