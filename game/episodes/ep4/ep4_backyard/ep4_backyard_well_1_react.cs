namespace Lantern.Graphs;

/// <summary>The rope snaps, and he winds up what is left of it.</summary>
public sealed class ep4_backyard_well_1_react : Graph
{
    public ep4_backyard_well_1_react() => OnReact(WindUp);

    async Chain WindUp()
    {
        CutsceneStart();
        await StartFakeAnimation("fakeVaraza-well", "fakeVarazaWell");
        _ = SetAnimatorState("scn_well_rope", "Snaps");
        await PlaySoundToEnd("FX_ROPE_SNAP");
        DisableObject("fakeVaraza-well");
        EnableObject("fakeVaraza-wellIdle");
        await Think("WELL_NOBUCKET");
        DisableObject("fakeVaraza-wellIdle");
        await StartFakeAnimation("fakeVaraza-well", "fakeVarazaWell");
        await Delay(1.5f);
        FinishFakeAnimation("fakeVaraza-well");
        DisableObjects("scn_well_rope", "INT_WELL_1");
        EnableObject("INT_WELL_3");
        InventoryAddItem("INV_ROPE");
        // Switches off the object that started this, so the rope is given once.
        DisableObject(Self);
        CutsceneEnd();
        ReactDone();
    }
}
