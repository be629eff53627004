namespace Lantern;

/// <summary>Is always where that person stands.</summary>
public class FollowsPerson : Behaviour
{
    public string CharacterName { get; set; } = "";

    protected Character? Person { get; private set; }

    protected override void Update()
    {
        Person = Person.OrNull() ?? GameManager.Instance.Characters.Find(CharacterName);
        if (Person != null)
            Object.Position = Person.Object.Position with { Z = Object.Position.Z };
    }
}
