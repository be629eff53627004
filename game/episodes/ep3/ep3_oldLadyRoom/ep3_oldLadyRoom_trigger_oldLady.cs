namespace Lantern.Graphs;

/// <summary>While he stands close to her, a picture of her on the wall's layer takes her place, so that he passes before it.</summary>
public sealed class ep3_oldLadyRoom_trigger_oldLady : Graph
{
    public ep3_oldLadyRoom_trigger_oldLady() => OnTrigger(enter: _ => ShowPicture(), exit: _ => ShowHer());

    async Chain ShowPicture()
    {
        var oldLady = GetCharacter("oldLady");
        DisableObject(oldLady);
        ToggleComponent<Collider>(oldLady, true);
        EnableObject("OldLady-background");
    }

    async Chain ShowHer()
    {
        EnableObject(GetCharacter("oldLady"));
        DisableObject("OldLady-background");
    }
}
