namespace Lantern;

/// <summary>Somebody's shadow on the back wall: much larger than he is, and doing whatever he does.</summary>
public sealed class WallShadow : Behaviour
{
    Character? character;

    public string CharacterName { get; set; } = "";

    /// <summary>How many times larger than he is.</summary>
    public float Growth { get; set; } = 2;

    /// <summary>The x of the world at which the light stands.</summary>
    public float LampX { get; set; }

    protected override void LateUpdate()
    {
        character = character.OrNull() ?? GameManager.Instance.Characters.Find(CharacterName);
        var shadow = Get<SpriteRenderer>()!;
        if (character.OrNull()?.Get<SpriteRenderer>() is not { } person)
        {
            shadow.Sprite = null;
            return;
        }
        Object.Position = Object.Position with { X = LampX + (person.Object.Position.X - LampX) * MathF.Sqrt(Growth) };
        shadow.Reflect(person);
        var size = Growth * person.Size / shadow.Size;
        Object.LocalScale = new(size, size, 1);
    }
}
