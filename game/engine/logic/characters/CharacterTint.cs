namespace Lantern;

/// <summary>Colours somebody of the room, as its light does.</summary>
public sealed class CharacterTint : Behaviour
{
    Character? character;
    bool applied;

    public Color Tint { get; set; } = Color.White;
    public string CharacterName { get; set; } = "";

    /// <summary>Makes him lighter by the colour; else his paper is multiplied with it.</summary>
    public bool isAdditive { get; set; }
    public Color ReplaceColor { get; set; } = Color.Black;

    /// <summary>How much of him has the other colour, from 0 to 1.</summary>
    public float ReplacePercentage { get; set; }

    /// <summary>After a change of its colours.</summary>
    public void Refresh() => applied = false;

    protected override void Update()
    {
        if (applied)
            return;
        character = character.OrNull() ?? GameManager.Instance.Characters.Find(CharacterName);
        if (character == null)
            return;
        if (character.Get<SpriteRenderer>() is { } person)
            Apply(person);
        applied = true;
    }

    void Apply(SpriteRenderer person)
    {
        var material = person.Material;
        if (!material.Has(isAdditive ? "_Additivecolor" : "_Multiplycolor"))
            person.Color = Tint;
        else
        {
            material.SetColor("_Additivecolor", isAdditive ? Tint : Color.Black);
            material.SetColor("_Multiplycolor", isAdditive ? Color.White : Tint);
        }
        material.SetFloat("_Replace", ReplacePercentage);
        material.SetColor("_Replacecolor", ReplaceColor);
    }
}
