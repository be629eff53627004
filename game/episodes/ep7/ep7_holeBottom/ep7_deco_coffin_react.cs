namespace Lantern.Graphs;

/// <summary>He opens one of the coffins along the wall.</summary>
public sealed class ep7_deco_coffin_react : Graph
{
    [Names(Named.Here)]
    public string Object_Name = "";

    public ep7_deco_coffin_react() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", OpenTheDoorPing);
        await SetState(Object_Name, "Opened");
        await PlayCharacterAnimation("", OpenTheDoorPong);
        ConfigInteractiveObject(Self, hasReact: false, state: Act_ConfigInteractiveObject.ConfigureState.Inspect, changeToReact: false);
        CutsceneEnd();
        ReactDone();
    }
}
