namespace Lantern.Graphs;

public sealed class ep7_start_ContinueButton : Graph
{
    public ep7_start_ContinueButton() => OnReact(async () => PlayContinue());
}
