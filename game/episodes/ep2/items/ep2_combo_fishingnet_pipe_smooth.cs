namespace Lantern.Graphs;

/// <summary>He lays the net into the drainpipe; now the shower may run.</summary>
public sealed class ep2_combo_fishingnet_pipe_smooth : Graph
{
    public ep2_combo_fishingnet_pipe_smooth() => OnCombine("CMB_SMOOTHPIPE", LayIn);

    async Chain LayIn()
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("Varaza", "WindowFakePlayerCrouch");
        await Delay(.5f);
        PlaySound("FX_ROOM_WINDOW_FISHINGNET");
        FlagBoolSet("SHOWER_ACTIVE", true);
        InventoryRemoveItem("INV_FISHINGNET");
        EnableObject("gfx_fishingnet");
        await Delay(.5f);
        _ = PlayCharacterCustomAnimation("Varaza", "WindowFakePlayerRiseUp");
        await Delay(1);
        await Think("FISHINGNET_INPIPE");
        EnableObjects("INT_NETINPIPE", "CMB_NETINPIPE");
        DisableObjects("INT_SMOOTHPIPE", "CMB_SMOOTHPIPE");
        CutsceneEnd();
    }
}
