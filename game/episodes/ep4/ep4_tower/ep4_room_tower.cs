namespace Lantern.Graphs;

/// <summary>The tower has its own music. The safe opens when he comes back from its lock.</summary>
public sealed class ep4_room_tower : Ep4RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep4_room_tower()
    {
        OnRoom(Awake, Start, ExitAtOnce, GiveDebugItems);
        OnCustomEvent("SAFEBOX_CONTROLLER", OpenSafe);
    }

    Chain Awake() => AwakeWith(Spawpoints, "Varaza", "varaza");

    async Chain Start()
    {
        FlagBoolSet("PL_GAMEPLAY_4", true);
        FlagBoolSet("PL_AMBIENTAL", false);
        Nested<ep4_music_control_4>().In();
        SendCustomEvent("SAFEBOX_CONTROLLER");
        RoomStartDone();
    }

    async Chain OpenSafe()
    {
        if (!FlagBoolCheck("SAFEBOX_PUZZLE_RESOLVED") || !Once("safebox_resolved"))
            return;
        CutsceneStart();
        await Delay(0.5f);
        _ = SetAnimatorState("GFX_SAFE_DOOR", "Opens");
        await Delay(.05f);
        DisableObjects("INT_SAFEBOX_1", "safebox-closed");
        EnableObjects("INT_SAFEBOX_2", "safebox-opened");
        await PlaySoundToEnd("FX_DOOR_OPEN");
        await Think("SAFEBOX_NEEDLE");
        CutsceneEnd();
    }
}
