namespace Lantern.Graphs;

/// <summary>What Zavavir thinks of a thing while he walks about, and what when only the chair is left to be seen to.</summary>
public sealed class ep1_atticIntro_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Standing = "";

    [Names(Named.Thought, Needed = true)]
    public string Seated = "";

    public ep1_atticIntro_inspect() => OnInspect(Look);

    async Chain Look()
    {
        var sits = FlagBoolCheck("ATTIC_INTRO_PHRASE_5_READ");
        if (!sits)
            LookAtObject(Self);
        await ThinkInCutscene(sits ? Seated : Standing);
        InspectDone();
    }
}
