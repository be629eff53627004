namespace Lantern.Graphs;

public sealed class ep8_start_ContinueButton : Graph
{
    public ep8_start_ContinueButton() => OnReact(async () => PlayContinue());
}
