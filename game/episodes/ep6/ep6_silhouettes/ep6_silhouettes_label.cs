namespace Lantern.Graphs;

public sealed class ep6_silhouettes_label : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string ThinkPhrase = "";

    public ep6_silhouettes_label() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think(ThinkPhrase);
        ShowInventory(false);
        CutsceneEnd();
        InspectDone();
    }
}
