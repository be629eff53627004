namespace Lantern.Graphs;

/// <summary>He takes the lamp, and is the man with the lamp from then on.</summary>
public sealed class ep4_kitchen_lamp_react : Graph
{
    public required SceneObject WP_LAMP;
    public SceneObject? LanternOffset;

    public ep4_kitchen_lamp_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        DisableObject(Self);
        await PlayCharacterAnimation("Varaza", PickPing, backToIdle: true);
        DisableObjects("INT_LAMP", "scn_lamp");
        InventoryAddItem("INV_LAMP");
        DestroyCharacter("Varaza");
        _ = DestroyObject(LanternOffset);
        _ = SpawnCharacter("varazaLamp", WP_LAMP, out var bearer);
        SetPlayerCharacter("VarazaLamp", bearer);
        CharacterLookAtDirection(bearer, UpRight);
        EnableObjects("INT_STORAGE", "INT_SHELF", "INT_NOTE", "CMB_STORAGE", "CMB_SHELF");
        EnableNearInteraction(true);
        CutsceneEnd();
        ReactDone();
    }
}
