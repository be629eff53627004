namespace Lantern.Graphs;

/// <summary>Says one line about an object, then switches others on and off.</summary>
public sealed class QEV_interactive_switchtable_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string InspectSentence = "";

    [Names(Named.Object), Names(Named.Shown)]
    public List<string> Objects_To_Enable = [];
    public bool DISABLE_THIS_;

    [Names(Named.Object)]
    public List<string> Objects_To_Disable = [];
    public bool DoLookAt;

    public QEV_interactive_switchtable_inspect() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        if (DoLookAt)
            LookAtObject(Self);
        await Think(InspectSentence);
        if (DISABLE_THIS_)
            DisableObject(Self);
        EnableObjects([.. Objects_To_Enable]);
        DisableObjects([.. Objects_To_Disable]);
        CutsceneEnd();
        InspectDone();
    }
}
