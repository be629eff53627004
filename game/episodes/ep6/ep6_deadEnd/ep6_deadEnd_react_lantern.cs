namespace Lantern.Graphs;

/// <summary>He crouches without the lantern, and one who has it rises in his place.</summary>
public sealed class ep6_deadEnd_react_lantern : Graph
{
    public required SceneObject LookAt;
    public required SceneObject RP_LANTERN;

    public ep6_deadEnd_react_lantern() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("LANTERN_REACT");
        await PlayCharacterAnimation("", Crouch, Orientation.NormalLeft);
        await Delay(.25f);
        await RiseWithIt();
        DoorOpen("DOOR_DEADEND_BASEMENT");
        await Think("LANTERN_AFTERCATCH");
        CutsceneEnd();
        ReactDone();
        EnableObject("TRG_LADDER");
    }

    async Chain RiseWithIt()
    {
        var comes = SpawnCharacter("zizuvurazLantern_lantern_disabled", RP_LANTERN, out var carrier);
        MakeInvisible(carrier);
        DisableAllChildren("DarknessForeground");
        await comes;
        InventoryAddItem("INV_LANTERN");
        DisableAllChildren("LANTERN");
        EnableNearInteraction(true);
        DisableObject(Player);
        MakeVisible(carrier);
        await PlayCharacterAnimation(carrier, RiseUp, Orientation.NormalLeft, backToIdle: true);
        await Delay(.3f);
        SetPlayerCharacter("", carrier);
        CameraFollowObject(carrier, inmediate: true);
        await Delay(.2f);
    }
}
