namespace Lantern.Graphs;

/// <summary>Up on the chair, without a word.</summary>
[Unplaced("The chair has the graph with words.", Room = typeof(Rooms.ep1_atticIntro))]
public sealed class ep1_atticIntro_react_rope3 : Graph
{
    public required SceneObject SuicidePosition;

    public ep1_atticIntro_react_rope3() => OnReact(ClimbChair);

    async Chain ClimbChair()
    {
        DisableObject(Self);
        EnableObject("INT_CHAIR2");
        TeleportCharacter("Zavavir", SuicidePosition);
        PlaySound("FX_CHAIR_SQUEAKS");
        _ = PlayCharacterCustomAnimation("Zavavir", "IdleSuicide");
        ToggleComponent<PathAgent>(GetCharacter("Zavavir"), enabled: false);
        ReactDone();
    }
}
