namespace Lantern.Graphs;

/// <summary>Sister Agnes is not to be spoken to any more.</summary>
public sealed class ep2_nunsBedroom_actor_logic_sister_agnes : Graph
{
    public ep2_nunsBedroom_actor_logic_sister_agnes() => OnActor(LeaveHer);

    async Chain LeaveHer()
    {
        await ThinkInCutscene("AGNES_PRAYING_DESC");
        DialogActorDone();
    }
}
