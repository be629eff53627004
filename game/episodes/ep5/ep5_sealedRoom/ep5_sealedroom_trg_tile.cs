namespace Lantern.Graphs;

/// <summary>The tile gives under his foot; the first time he notices.</summary>
public sealed class ep5_sealedroom_trg_tile : Graph
{
    public AudioClip? sfx_tile_step_in;
    public AudioClip? sfx_tile_step_out;

    public ep5_sealedroom_trg_tile() => OnTrigger(enter: _ => StepOn(), exit: _ => StepOff());

    async Chain StepOn()
    {
        var errand = Errand;
        // Or he would arrive at what he set out for, and have two thoughts at once.
        if (!FlagBoolCheck("TILE_PUSHED_ONCE"))
            LogicClearPendants();
        await SetState("SCN_TILE", "tile_pushed");
        PlaySound("SFX_TILE_STEP_IN", clip: sfx_tile_step_in);
        if (!FlagBoolCheck("TILE_PUSHED_ONCE"))
        {
            await Notice();
            TryAgain(errand);
        }
    }

    async Chain Notice()
    {
        FlagBoolSet("TILE_PUSHED_ONCE", true);
        DisableObject("INT_TILE_AT_REST");
        EnableObjects("INT_TILE", "CMB_TILE");
        CutsceneStart();
        await Delay(0.3f);
        AbortMovement();
        LookAtObject(FindObject("INT_TILE"));
        await Think("SCN_TILE_PUSHED_ONCE");
        CutsceneEnd();
    }

    /// <summary>What he has brought for the tile is used on it now that it is known to be loose.</summary>
    static void TryAgain(Errand? errand)
    {
        if (errand is { Item: not null, Target.ObjectName: "INT_TILE_AT_REST" } && FindObject("CMB_TILE")?.Get<CombinableObject>() is { } tile)
            GoOnTo(errand with { Target = tile });
    }

    async Chain StepOff()
    {
        await SetState("SCN_TILE", "tile_normal");
        PlaySound("SFX_TILE_STEP_OUT", clip: sfx_tile_step_out);
    }
}
