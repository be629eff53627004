namespace Lantern.Graphs;

/// <summary>There is no next episode: the extras are the offer.</summary>
public sealed class ep8_credits_next_episode : Graph
{
    public ep8_credits_next_episode() => OnReact(Leave);

    async Chain Leave()
    {
        CutsceneStart();
        PlaySound("CLICK");
        await FadeOut(1);
        SwitchEpisode("General");
        LoadRoom("general_extras", fadeOut: false);
    }
}
