/*
 * Fastens the dynamo with the screw, sets the mill wheel spinning and records it in MILL_RUNS; the
 * dynamo's targets are swapped first, so that the finished one answers from then on.
 */
namespace Lantern.Graphs;

/// <summary>Makes the dynamo fast, which frees the wheel.</summary>
public sealed class ep7_inv_screw : Graph
{
    public ep7_inv_screw() => OnCombine("CMB_DECO_DINAMO", Fit);

    async Chain Fit()
    {
        CutsceneStart();
        EnableObject("INT_DECO_DINAMO2");
        DisableObjects("INT_DECO_DINAMO", "CMB_DECO_DINAMO");
        await PlayCharacterAnimation("", Crouch);
        await PlayCharacterCustomAnimation("", "TurnsScrew");
        // Loops on after this scene; the yard stops it in its Start.
        PlaySound("SFX_WHEEL_RUNNING", FindObject("mill"), loop: true);
        InventoryRemoveItem("INV_SCREW");
        FlagBoolSet("MILL_RUNS", true);
        _ = SetState("GFX_MILLEXT_WHEEL", "MillSpinFull");
        await Delay(1.5f);
        await PlayCharacterAnimation("", RiseUp);
        CutsceneEnd();
    }
}
