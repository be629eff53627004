namespace Lantern.Graphs;

/// <summary>The veil begins in the dark, and the last talk ends in it.</summary>
public sealed class ep7_room_veil : Graph
{
    public required List<SceneObject> SpawnPoints;

    public ep7_room_veil()
    {
        OnRoom(Awake, Start, ExitAtOnce);
        OnCustomEvent("FADE_EVENT", BlackOut);
    }

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz_veil");
        SetFollowTarget(Player, resetOrientation: false);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        FadeColor(new(0, 0, 0, 0.8039216f));
        await FadeOut(0);
        ShowInventory(false);
        RoomStartDone();
        // he stands in it, so it must not lift the dark before that has fallen
        EnableObject("TRG_VEIL_CAVE");
    }

    async Chain BlackOut()
    {
        CutsceneStart();
        await Delay(0.5f);
        _ = FadeOut(0);
        await PlaySoundToEnd("SFX_COFFIN_SCARE");
        await Delay(1);
        DialogResume();
    }
}
