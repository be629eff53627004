namespace Lantern.Graphs;

public sealed class ep5_start_ContinueButton : Graph
{
    public ep5_start_ContinueButton() => OnReact(async () => PlayContinue());
}
