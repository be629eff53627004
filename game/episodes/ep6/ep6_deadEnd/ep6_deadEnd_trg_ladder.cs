namespace Lantern.Graphs;

public sealed class ep6_deadEnd_trg_ladder : Graph
{
    public required SceneObject Ladder;

    [Names(Named.Thought, Needed = true)]
    public string SawLadderPhrase = "";

    public ep6_deadEnd_trg_ladder() => OnTrigger(enter: Notice);

    async Chain Notice(SceneObject other)
    {
        if (other != Player)
            return;
        var errand = Errand;
        DisableObject(Self);
        AbortMovement();
        LookAtObject(Ladder);
        await ThinkInCutscene(SawLadderPhrase);
        GoOnTo(errand);
    }
}
