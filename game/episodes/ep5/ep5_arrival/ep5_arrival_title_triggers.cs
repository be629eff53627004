namespace Lantern.Graphs;

/// <summary>A line along the way. It stays until he comes to the next.</summary>
public sealed class ep5_arrival_title_triggers : Graph
{
    [Names(Named.Title)]
    public string Text = "";

    public ep5_arrival_title_triggers() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        await HideTextLabel("ft", .3f);
        await ShowTextLabel("ft", Text, fadeTime: .3f);
    }
}
