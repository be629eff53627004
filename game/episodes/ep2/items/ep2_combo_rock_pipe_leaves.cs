namespace Lantern.Graphs;

/// <summary>Three blows of the stone turn the sharp edge of the drainpipe.</summary>
public sealed class ep2_combo_rock_pipe_leaves : Graph
{
    public ep2_combo_rock_pipe_leaves() => OnCombine("CMB_SHARPPIPE", Bend);

    async Chain Bend()
    {
        CutsceneStart();
        _ = PlayCharacterCustomAnimation("Varaza", "WindowStoneEdge");
        for (var blow = 0; blow < 3; blow++)
        {
            await Delay(blow == 0 ? .75f : .5f);
            PlaySound("FX_ROOM_WINDOW_PIPEBEND");
        }
        DisableObjects("INT_SHARPPIPE", "CMB_SHARPPIPE");
        EnableObjects("INT_SMOOTHPIPE", "CMB_SMOOTHPIPE");
        InventoryRemoveItem("INV_ROCK");
        EnableObject("INT_ROCK_RETURNED");
        _ = SetAnimatorState("GFX_STONE_FALLS", "Falls");
        await Delay(1);
        await Think("ROCK_PIPEISSAFENOW");
        CutsceneEnd();
    }
}
