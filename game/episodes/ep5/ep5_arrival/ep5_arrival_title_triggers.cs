namespace Lantern.Graphs;

/// <summary>A line along the way.</summary>
public sealed class ep5_arrival_title_triggers : Graph
{
    [Names(Named.Title)]
    public string Text = "";

    public ep5_arrival_title_triggers() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        await ShowTextLabel("ft", Text, fadeTime: .3f);
        await Delay(2);
        _ = HideTextLabel("ft", .3f);
    }
}
