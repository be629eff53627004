namespace Lantern.Graphs;

public sealed class ep7_alley_umbrella_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE2 = "";
    public required SceneObject anchor;

    public ep7_alley_umbrella_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Delay(.5f);
        HoldUp("ALLEY_BOAT_CLOSE_LOOK_UMBRELLA");
        HoldUp("ALLEY_BOAT_CLOSE_LOOK");
        ShowInventory(false);
        TeleportCharacter("", anchor);
        await Delay(2);
        await Think(SENTENCE);
        await Think(SENTENCE2);
        ShowInventory(false);
        _ = PutAway("ALLEY_BOAT_CLOSE_LOOK_UMBRELLA", after: 2);
        await PutAway("ALLEY_BOAT_CLOSE_LOOK", after: 2);
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
