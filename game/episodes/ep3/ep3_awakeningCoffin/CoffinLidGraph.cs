namespace Lantern.Graphs;

/// <summary>A blow at the coffin's lid, from inside.</summary>
public abstract class CoffinLidGraph : Graph
{
    protected void Thump()
    {
        _ = SetAnimatorState("CoffinKnock", "Knock");
        var blow = RandomInt(0, 2);
        PlaySound(
            blow == 2 ? "FX_COFFIN_HIT1"
            : blow == 1 ? "FX_COFFIN_HIT2"
            : "FX_COFFIN_HIT5"
        );
    }
}
