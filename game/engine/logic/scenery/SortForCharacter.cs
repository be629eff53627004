namespace Lantern;

/// <summary>Lies behind somebody who stands before it, and before him when he is behind.</summary>
public abstract class SortForCharacter : Behaviour
{
    Character? character;

    public string CharacterName { get; set; } = "";

    protected override void Update()
    {
        if (character.OrNull() is not { } present)
            character = GameManager.Instance.Characters.Find(CharacterName);
        else
            Sort(present.Object.Position.Y < Object.Position.Y ? SortingLayers.BeforePlayer : SortingLayers.AfterPlayer);
    }

    protected abstract void Sort(string layer);
}
