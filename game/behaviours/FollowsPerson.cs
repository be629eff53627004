namespace Lantern;

/// <summary>Is always where that person stands.</summary>
public sealed class FollowsPerson : Behaviour
{
    Character? person;

    public string CharacterName { get; set; } = "";

    protected override void Update()
    {
        person = person.OrNull() ?? GameManager.Instance.Characters.Find(CharacterName);
        if (person != null)
            Object.Position = person.Object.Position with { Z = Object.Position.Z };
    }
}
