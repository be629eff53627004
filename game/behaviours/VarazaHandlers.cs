namespace Lantern;

/// <summary>Lets an animation put a character's colours right.</summary>
public sealed class VarazaHandlers : Behaviour
{
    public CharacterTint? tint { get; set; }

    public void RefreshTint() => tint.OrNull()?.Refresh();
}
