namespace Lantern.Graphs;

/// <summary>A script that tells lines on a label, whether or not a cutscene runs.</summary>
public abstract class TitleCardGraph : Graph
{
    /// <summary>Unlike <see cref="Graph.TellOnLabel"/> it neither gives nor takes control.</summary>
    protected async Chain TitleCard([Names(Named.Here), Has<Label>] ObjectRef label, [Names(Named.Title)] string text, float fade = 1)
    {
        await ShowTextLabel(label, text, fadeTime: fade);
        await WaitForClickUI();
        await HideTextLabel(label, fade);
    }
}
