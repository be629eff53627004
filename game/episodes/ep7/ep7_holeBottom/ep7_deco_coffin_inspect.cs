namespace Lantern.Graphs;

/// <summary>Says whether a coffin is open. An open one is not offered for opening again.</summary>
public sealed class ep7_deco_coffin_inspect : Graph
{
    [Names(Named.Here)]
    public string Object_Name = "";

    [Names(Named.Thought)]
    public string Opened = "DECO_COFFIN_OPENED";

    public ep7_deco_coffin_inspect() => OnInspect(Look);

    async Chain Look()
    {
        var open = GetState(Object_Name) == "Opened";
        if (open)
            ConfigInteractiveObject(Self, changeToReact: false);
        await ThinkInCutscene(open ? Opened : "DECO_COFFIN_CLOSED");
        InspectDone();
    }
}
