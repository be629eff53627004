namespace Lantern.Graphs;

/// <summary>The lighthouse comes into view, and goes onto the map.</summary>
public sealed class ep7_ravine_lighthouse_inspect : Graph
{
    [Names(Named.Thought)]
    public string LIGHTHOUSE_INSPECT = "LIGHTHOUSE_INSPECT";
    public required SceneObject LightHouseXform;

    public ep7_ravine_lighthouse_inspect() => OnTriggerOnce(Behold);

    async Chain Behold()
    {
        CutsceneStart();
        AbortMovement();
        LogicClearPendants();
        CameraFollowObject(LightHouseXform, inmediate: false);
        await Delay(1);
        await Think(LIGHTHOUSE_INSPECT);
        CameraFollowObject(GetCharacter("Zizuvuraz"), inmediate: false);
        await Delay(1);
        if (!Once("LIGHTHOUSE_WATCHED"))
        {
            CutsceneEnd();
            return;
        }
        FlagStringSet("MAP_RETURN_TO_ROOM", "EP7_LIGHTHOUSE");
        LoadRoom("ep7_map", fadeOut: true);
    }
}
