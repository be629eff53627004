namespace Lantern.Graphs;

/// <summary>The player controls nobody: things are used without a walk.</summary>
[Palette("_QEV/Character", "CHA0 Player Character Set to NULL")]
public sealed class Act_SetNullPlayer : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.SetPlayerCharacter(null);
}
