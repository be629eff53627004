namespace Lantern.Graphs;

public sealed class ep6_deadEnd_trg_ladder : Graph
{
    public required SceneObject Ladder;

    [Names(Named.Thought, Needed = true)]
    public string SawLadderPhrase = "";

    public ep6_deadEnd_trg_ladder() => OnTriggerOnce(Notice);

    async Chain Notice()
    {
        var errand = Errand;
        AbortMovement();
        LookAtObject(Ladder);
        await ThinkInCutscene(SawLadderPhrase);
        GoOnTo(errand);
    }
}
