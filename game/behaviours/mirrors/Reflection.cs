namespace Lantern;

static class Reflection
{
    /// <summary>Shows what another shows, as large as he looks; a reflection throws no shadow.</summary>
    public static void Reflect(this SpriteRenderer reflection, SpriteRenderer person)
    {
        (reflection.Sprite, reflection.FlipX) = (person.Sprite, person.FlipX);
        (reflection.Stands, reflection.ThrowsShadow) = (person.Stands, false);
    }
}
