namespace Lantern.Graphs;

/// <summary>A blow that brings the next thought.</summary>
public sealed class ep3_awakeningCoffin_coffinHit : CoffinLidGraph
{
    public required SceneObject NEXT_INT_COFFIN_MESSAGE;

    [Names(Named.Title, Needed = true)]
    public string NEXT_INSIDE_COFFIN_TEXT = "";
    public required SceneObject Text;

    public ep3_awakeningCoffin_coffinHit() => OnReact(Strike);

    async Chain Strike()
    {
        DisableObject(Self);
        Thump();
        await Delay(0.5f);
        await HideTextLabel(Text, 0.5f);
        await Delay(2.5f);
        await ShowTextLabel(Text, NEXT_INSIDE_COFFIN_TEXT, fadeTime: 0.2f);
        EnableObject(NEXT_INT_COFFIN_MESSAGE);
        ReactDone();
    }
}
