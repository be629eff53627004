/*
 * Plays the knock at the house door, the wait and the thought, then swaps the shut door for the
 * one that leads into the hall.
 */
namespace Lantern.Graphs;

/// <summary>He knocks. Nobody comes, and the door opens.</summary>
public sealed class ep4_frontyard_hall_door_react : Graph
{
    public ep4_frontyard_hall_door_react() => OnReact(Knock);

    async Chain Knock()
    {
        DisableObject(Self);
        CutsceneStart();
        var armRises = PlayCharacterAnimation("Varaza", OpenTheDoorPing);
        PlaySound("FX_KNOCK");
        await armRises;
        _ = PlayCharacterCustomAnimation("Varaza", "Listens");
        await Delay(2);
        await PlayCharacterAnimation("Varaza", OpenTheDoorPong, backToIdle: true);
        await Think("HALLDOOR_KNOCK");
        // Enabled before the swing, so the open door is already in place behind when "house-door"
        // is taken away.
        EnableObject("DOOR_FRONTYARD_HALL");
        await SetAnimatorState("house-door", "Opens");
        DisableObject("house-door");
        CutsceneEnd();
        ReactDone();
    }
}
