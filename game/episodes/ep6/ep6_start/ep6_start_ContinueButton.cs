namespace Lantern.Graphs;

public sealed class ep6_start_ContinueButton : Graph
{
    public ep6_start_ContinueButton() => OnReact(Press);

    async Chain Press()
    {
        StopSound("AMB_LIBRARY", 1);
        PlayContinue();
    }
}
