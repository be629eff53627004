namespace Lantern.Graphs;

/// <summary>The blow that loosens the lid; one more takes it off.</summary>
public sealed class ep3_awakeningCoffin_coffinHitLast : CoffinLidGraph
{
    public string LOCK_COFFIN_HIT = "";
    public required SceneObject Text;

    public ep3_awakeningCoffin_coffinHitLast() => OnReact(Strike);

    async Chain Strike()
    {
        Thump();
        if (!FlagFirstTime(LOCK_COFFIN_HIT, false, ""))
            return;
        await Delay(0.5f);
        await HideTextLabel(Text, 0.2f);
        FlagBoolSet("COFFIN_TO_OPEN", true);
        DisableObject(Self);
        ReactDone();
    }
}
