/*
 * Lets him try the second bathroom door and say that it is locked, inside a cutscene that ends
 * before the reaction is reported done.
 */
namespace Lantern.Graphs;

/// <summary>The bathroom's other door is locked, too.</summary>
public sealed class ep1_firstFloor : Graph
{
    public ep1_firstFloor() => OnReact(Try);

    async Chain Try()
    {
        CutsceneStart();
        // Not awaited, so the hand moves while the lock sounds.
        _ = PlayCharacterAnimation("Varaza", PickPing, Orientation.UpRight);
        await PlaySoundToEnd("FX_DOOR_LOCKED");
        _ = PlayCharacterAnimation("Varaza", PickPong, Orientation.UpRight);
        await Think("LOCKED_BATHROOM2_SAY");
        CutsceneEnd();
        ReactDone();
    }
}
