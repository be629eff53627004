/*
 * Hands out what Lookup.Player gives at that moment, which may be null.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Character", "CHA0 Player Character Get")]
public sealed class Act_GetPlayerCharacter : GraphLogic
{
    public bool Out => true;

    public void In(out SceneObject? CharacterObject) => CharacterObject = Lookup.Player;
}
