namespace Lantern;

/// <summary>One picture for each number of the dial.</summary>
public abstract class SafeboxPicture : Behaviour
{
    public Sprite[] Sprites { get; set; } = [];

    public void SetSprite(int index) => Get<SpriteRenderer>()?.Sprite = Sprites.ElementAtOrDefault(index);
}
