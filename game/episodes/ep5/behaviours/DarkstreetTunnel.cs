/*
 * Fades a sprite by the HValue of the PositionInterpolator found on creation, once that has been
 * given the named character's object to track.
 */
namespace Lantern;

/// <summary>A picture that shows as somebody walks on.</summary>
public sealed class DarkstreetTunnel : Behaviour
{
    PositionInterpolator? positionInterpolator;
    Character? character;

    public string CharacterName { get; set; } = "Zizuvuraz";
    public SpriteRenderer? Sprite { get; set; }

    protected override void OnCreate() => positionInterpolator = Get<PositionInterpolator>();

    protected override void Update()
    {
        if (positionInterpolator == null)
            return;
        // The lookup is repeated on each update until it finds the character, who may appear later
        // than this object.
        if (character.OrNull() == null)
        {
            character = GameManager.Instance.Characters.Find(CharacterName);
            if (character != null)
                positionInterpolator.TrackedObject = character.Object;
        }
        Sprite.OrNull()?.Color = Color.White with { A = positionInterpolator.HValue };
    }
}
