namespace Lantern.Graphs;

/// <summary>The first look at something that turns out to be a way: the door takes the place of what he looked at.</summary>
public abstract class LookThatShowsDoor : Graph
{
    [Names(Named.Thought)]
    public string SENTENCE = "";
    public bool DoLookAt;

    readonly string door;
    readonly string spot;

    protected LookThatShowsDoor([Names(Named.Object), Names(Named.Shown)] string door, [Names(Named.Object)] string spot)
    {
        (this.door, this.spot) = (door, spot);
        OnInspect(Look);
    }

    async Chain Look()
    {
        CutsceneStart();
        if (DoLookAt)
            LookAtObject(Self);
        await Think(SENTENCE);
        EnableObject(door);
        DisableObject(spot);
        CutsceneEnd();
        InspectDone();
    }
}
