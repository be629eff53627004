namespace Lantern.Graphs;

/// <summary>Before whip and hanger have been seen to, he only says what he owes the shrine.</summary>
public sealed class ep2_monsignorIntro_react_unready_shrine : Graph
{
    public ep2_monsignorIntro_react_unready_shrine() => OnReact(HoldBack);

    async Chain HoldBack()
    {
        await ThinkInCutscene(FlagNumberCheck("INTRO_PRAYER_EP2", 2).EqualTo ? "SHRINE_HALF_READY" : "SHRINE_UNREADY");
        ReactDone();
    }
}
