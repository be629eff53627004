namespace Lantern.Graphs;

/// <summary>The player controls nobody: things are used without a walk.</summary>
public sealed class Act_SetNullPlayer : GraphLogic
{
    public bool Out => true;

    public void In() => GameManager.Instance.Logic.SetPlayerCharacter(null);
}
