/*
 * Sets the color of a character's SpriteRenderer. A character that is not found ends the call with
 * no message from here; a missing renderer is logged.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Character", "CHA0 Change Character Color")]
public sealed class Act_ChangeCharacterColor : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? CharacterObject, string CharacterName, Color color)
    {
        if (Lookup.Character(CharacterObject, CharacterName) is not { } character)
            return;
        if (character.Get<SpriteRenderer>() is { } picture)
            picture.Color = color;
        else
            GraphDebug.Log("Character has not sprite renderer");
    }
}
