namespace Lantern.Graphs;

/// <summary>From the bill back to the extras.</summary>
public sealed class ep0_end_continue_react : Graph
{
    public ep0_end_continue_react() => OnReact(Leave);

    async Chain Leave()
    {
        CutsceneStart();
        await FadeOut(1);
        SwitchEpisode("General");
        LoadRoom("general_extras", fadeOut: false);
    }
}
