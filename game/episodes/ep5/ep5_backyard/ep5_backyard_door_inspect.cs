namespace Lantern.Graphs;

/// <summary>After a look the iron door can be tried.</summary>
public sealed class ep5_backyard_door_inspect : Graph
{
    [Names(Named.Thought)]
    public string InspectInventorySentence = "";

    public ep5_backyard_door_inspect() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene(InspectInventorySentence);
        DisableObject("SCN_DOOR_BACKYARD_GALLERY");
        EnableObject("DOOR_BACKYARD_GALLERY");
        InspectDone();
    }
}
