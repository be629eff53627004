namespace Lantern.Graphs;

/// <summary>He takes the black envelope out of the grate.</summary>
public sealed class ep4_office_fireplace_react : Graph
{
    public ep4_office_fireplace_react() => OnReact(Take);

    async Chain Take()
    {
        DisableObject(Self);
        CutsceneStart();
        // it is seen until his hand is there
        EnableObject("GFX_ENVELOPE");
        DisableObject("scn_blackenvelope");
        await PlayCharacterAnimation("Varaza", Crouch);
        DisableObject("GFX_ENVELOPE");
        await PlayCharacterAnimation("Varaza", RiseUp);
        InventoryAddItem("INV_BLACKENVELOPE");
        CutsceneEnd();
        ReactDone();
    }
}
