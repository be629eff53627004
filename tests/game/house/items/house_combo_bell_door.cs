namespace Lantern.Graphs;

/// <summary>He rings, and the cellar is opened.</summary>
public sealed class house_combo_bell_door : Graph
{
    public house_combo_bell_door() => OnCombine("CMB_CELLAR_DOOR", Ring);

    async Chain Ring()
    {
        CutsceneStart();
        await PlaySoundToEnd("FX_DOOR_OPENING");
        DoorOpen("DOOR_PANTRY_CELLAR");
        await Think("CELLAR_RUNG");
        CutsceneEnd();
    }
}
