/*
 * Reacting to the hatch plays a single cutscene: he crouches, the sound runs to its end, he thinks
 * one line and rises, and then the reaction is reported done.
 */
namespace Lantern.Graphs;

/// <summary>The cellar hatch is locked.</summary>
public sealed class ep4_backyard_basement_door_react : Graph
{
    public ep4_backyard_basement_door_react() => OnReact(Try);

    async Chain Try()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        await PlaySoundToEnd("FX_BASEMENT_CLOSED");
        await Think("BASEMENT_DOOR_CLOSED");
        await PlayCharacterAnimation("Varaza", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
