namespace Lantern.Graphs;

/// <summary>A match for the lantern. In the dark corridor he walks back to the landing first, and the dark is gone.</summary>
public sealed class ep1_combo_matches_lantern_off : Graph
{
    public ep1_combo_matches_lantern_off() => OnCombine("INV_LANTERN_OFF", Light);

    async Chain Light()
    {
        CutsceneStart();
        if (CurrentRoom == "ep1_firstFloorCorridor" && FindObject("sp_lantern") is { } spot)
            await TakeLanternInHand(spot);
        InventoryRemoveItem("INV_MATCHES");
        _ = PlayCharacterCustomAnimation("", "LightsLantern");
        await PlaySoundToEnd("FX_LANTERN_ON");
        InventoryRemoveItem("INV_LANTERN_OFF");
        InventoryAddItem("INV_LANTERN_ON");
        FlagBoolSet("INV_LANTERN_ON_ACTIVE", true);
        CutsceneEnd();
    }

    async Chain TakeLanternInHand(SceneObject spot)
    {
        await MoveCharacter("Varaza", spot);
        CharacterLookAtDirection("Varaza", Left);
        DestroyCharacter("Varaza");
        await SpawnPlayer([spot], "VarazaLamp", "varazaLamp");
        DisableObjects("Darkness_firstFloorCorridor", "Trigger_darkness");
    }
}
