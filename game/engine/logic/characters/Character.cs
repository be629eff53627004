namespace Lantern;

/// <summary>Somebody of the story, whom graphs call by his name.</summary>
public sealed class Character : Behaviour
{
    /// <summary>Whatever his object is called.</summary>
    public string CharacterName { get; set; } = "Unnamed";

    /// <summary>The colour of what he says, once he can be talked to.</summary>
    public Color Voice { get; set; } = Color.White;
}
