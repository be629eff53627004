namespace Lantern;

/// <summary>Somebody's reflection in a mirror that stands aside: it comes as he goes.</summary>
public sealed class MirrorCharacter : Behaviour
{
    Character? character;
    SpriteRenderer? thisSpriteRenderer;
    SpriteRenderer? otherSpriteRenderer;

    public string CharacterName { get; set; } = "Zizuvuraz";

    /// <summary>Twice the x of the mirror.</summary>
    public float XOffset { get; set; } = 5;

    protected override void OnCreate() => thisSpriteRenderer = Get<SpriteRenderer>();

    protected override void Update()
    {
        character = character.OrNull() ?? GameManager.Instance.Characters.Find(CharacterName);
        if (character == null)
            return;
        if (otherSpriteRenderer.OrNull() == null)
        {
            otherSpriteRenderer = character.Get<SpriteRenderer>();
            var scale = character.Object.LocalScale;
            Object.LocalScale = scale with { X = -scale.X };
        }
        var place = character.Object.Position;
        Object.Position = place with { X = XOffset - place.X };
        if (thisSpriteRenderer != null && otherSpriteRenderer != null)
            thisSpriteRenderer.Reflect(otherSpriteRenderer);
    }
}
