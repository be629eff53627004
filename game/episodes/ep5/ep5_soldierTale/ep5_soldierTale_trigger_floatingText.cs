namespace Lantern.Graphs;

public sealed class ep5_soldierTale_trigger_floatingText : Graph
{
    [Names(Named.Floating)]
    public string Text = "";
    public required SceneObject FloatingTextBoxObject;
    public float time = 5;

    public ep5_soldierTale_trigger_floatingText() => OnTriggerOnce(Tell);

    async Chain Tell()
    {
        _ = ShowFloatingText(FloatingTextBoxObject, Text, time);
    }
}
