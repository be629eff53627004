namespace Lantern.Graphs;

/// <summary>One step, and the poster comes off the stone again.</summary>
public sealed class ep8_room_dForest1 : Season2RoomGraph
{
    public ep8_room_dForest1() => OnCustomEvent("POSTER_WRONG_COMBINATION", TakePosterOff);

    protected override async Chain Start()
    {
        if (!SoundPlaying("AMB_VEIL_DOOR_LAYER_1"))
            PlaySound("AMB_VEIL_DOOR_LAYER_1", loop: true);
        PlaySound("SFX_WIND_FOREST", loop: true);
        StopSound("SFX_WIND_1", 1);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        StopSound("SFX_WIND_FOREST", 1);
        RoomExitDone();
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_POSTER");
        InventoryAddItem("INV_JAW");
    }

    async Chain TakePosterOff()
    {
        CutsceneStart();
        DisableObject("CMB_FOREST1_SYMBOL_2");
        EnableObject("CMB_FOREST1_SYMBOL");
        await PlayCharacterAnimation("", RiseUp);
        CutsceneEnd();
    }
}
