namespace Lantern.Graphs;

/// <summary>He puts it on. In the theatre it shows him the house as it was that night, and stays on.</summary>
public sealed class ep8_inv_brokenmask : Graph
{
    public Color Color_Tint = Color.Black;
    public required SceneObject ui;

    public ep8_inv_brokenmask() => OnInvClick(PutOn);

    async Chain PutOn()
    {
        CutsceneStart();
        AbortMovement();
        var covered = SetAnimatorState(ui, "fade_in");
        _ = PlayCharacterAnimation("", PutMask);
        await covered;
        await Delay(2);
        await (CurrentRoom == "ep8_theatre" ? KeepOn() : TakeOff());
        CutsceneEnd();
    }

    async Chain KeepOn()
    {
        InventoryRemoveItem("INV_BROKENMASK");
        RestoreTheatre();
        var unmasked = Player;
        DestroyCharacter("Zizuvuraz");
        await SpawnCharacter("zizuvuraz-mask", unmasked, out var masked);
        SetPlayerCharacter("", masked);
        CameraFollowObject(masked, inmediate: false);
        SetCharacterTintColor(masked, Color_Tint);
        StopSound("AMB_VEIL_DOOR_LAYER_1", .3f);
        StopSound("SFX_WIND_1", .3f);
        _ = Murmur();
        await SetAnimatorState(ui, "fade_out");
    }

    static void RestoreTheatre()
    {
        DisableObject("DOOR_THEATRE_HUB1");
        EnableObjects(
            "DOOR_THEATRE_THEATRESTAGE",
            "DOOR_THEATRE_THEATRESTAGE_2",
            "INT_DECO_THEATRE",
            "INT_FULL_HOUSE",
            "GFX_BACKGROUND_THEATRE",
            "GFX_FLOOR_THEATRE"
        );
        DisableObjects("GFX_FAKE_THEATRE", "GFX_FAKE_FOREGROUND_THEATRE", "INT_POSTER", "GFX_POSTER", "CMB_POSTER");
        DisableObjects("Fog-1_1", "Fog-1_2", "Fog-2_1", "Fog-2_2", "INT_DECO_THEATRE_RUINS", "INT_DROWNED_HOUSE");
        SetFloorMaterial("FS_WOOD");
    }

    async Chain Murmur()
    {
        await Delay(3);
        PlaySound("AMB_THEATRE", loop: true);
    }

    async Chain TakeOff()
    {
        await Think("BROKEN_MASK_HINT");
        _ = SetAnimatorState(ui, "fade_out");
        await Delay(1);
        await PlayCharacterAnimation("", RemoveMask);
    }
}
