namespace Lantern.Graphs;

/// <summary>Under the stage Roro meets his own shadow. Afterwards the sea is struck, and the forest opens.</summary>
public sealed class ep8_F2Ending : Graph
{
    public required List<SceneObject> SpawnPointRoro;
    public required SceneObject RoroRP;

    public ep8_F2Ending() => OnRoom(Awake, Play, ExitAtOnce);

    Chain Awake()
    {
        FadeColor(Color.White);
        SetFadeDuration(99999);
        return AwakeWith(SpawnPointRoro, "Roro", "roro");
    }

    async Chain Play()
    {
        CutsceneStart();
        ShowInventory(false);
        await FadeIn(2);
        await Delay(2);
        await Think("RORO_SEES_SHADOW");
        ShowInventory(false);
        await MoveCharacter("", RoroRP);
        await Delay(1);
        await PlayCharacterAnimation("", Crouch, Orientation.UpRight);
        await Think("RORO_INSPECTS_SHADOW");
        await GrowIntoIt();
        FlagBoolSet("RORO_SHADOW3_DONE", true);
        StrikeTheSea();
        FadeColor(Color.White);
        SetFadeDuration(4);
        LoadRoom("ep8_hub2", true);
        ShowInventory(false);
    }

    async Chain GrowIntoIt()
    {
        ShowInventory(false);
        FadeColor(Color.Black);
        await SetAnimatorState("GFX_GROWN_SHADOW", "BendsDown");
        await SetAnimatorState("GFX_LONG_ARM", "Reaches");
        _ = SetAnimatorState("GFX_GROWN_SHADOW", "Closes");
        await FadeOut(1.8f);
        EnableObject("black_bg");
        await ShowTitleUI("RORO_INSPECTS_SHADOW_2");
        await ShowTitleUI("RORO_INSPECTS_SHADOW_3");
        DestroyCharacter("Roro");
        await Delay(.5f);
        _ = SetAnimatorState("GFX_RORO_EYES", "GrowUp");
        await PlaySoundToEnd("SFX_RORO_SCREAM");
    }

    /// <summary>The school's mirror remains as the one way to the tree and its sign.</summary>
    static void StrikeTheSea()
    {
        DisableObjects("beach-mirror", "MirrorCharacterEP8_beach", "DOOR_BEACH_BEACHMIRROR", "DOOR_BEACH_MAZE", "beach-maze-door");
        DisableObjects("INT_FOREST_CLOSED", "DOOR_SCHOOLBACKYARDMIRROR_BEACHMIRROR", "INT_MUSICSHEET", "GFX_MUSICSHEET");
        EnableObjects("mirror-school", "MirrorCharacterEP8-school", "DOOR_SCHOOL_SCHOOLMIRROR");
        EnableObjects("mirror-schoolmirror", "MirrorCharacterEP8-schoolmirror", "DOOR_SCHOOLMIRROR_SCHOOL");
        EnableObjects("DOOR_BEACH_HUB2", "INT_CLIFF", "GFX_CLIFF", "DOOR_HUB2_DFOREST1", "INT_MIRRORED_GATE_STRUCK");
    }
}
