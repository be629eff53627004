namespace Lantern.Graphs;

/// <summary>The postcard is held before the dimmed view, and put away again.</summary>
public abstract class PostcardGraph : Graph
{
    protected void HoldUpCard()
    {
        EnableObject("PostalCard");
        _ = SetAnimatorState("PostalCard", "Idle");
    }

    protected async Chain PutCardAway()
    {
        await PutAway("PostalCard");
    }
}
