namespace Lantern.Graphs;

/// <summary>He unscrews the only light of the room, provided that he has brought another.</summary>
public sealed class ep4_darkRoom_lightbulb_react : Graph
{
    public required SceneObject RP_LIGHTBULB;

    public ep4_darkRoom_lightbulb_react() => OnReact(Reach);

    async Chain Reach()
    {
        CutsceneStart();
        if (InventoryHasObject("INV_LAMP"))
        {
            await Unscrew();
            await LightTheLamp();
        }
        else
        {
            if (FlagBoolCheck("RECIPE_READ"))
                await Think("CEILINGLAMP_WANTED");
            await Think("CEILINGLAMP_NO_LAMP");
        }
        CutsceneEnd();
        ReactDone();
    }

    async Chain Unscrew()
    {
        DisableObject(Self);
        PlaySound("FX_BULB_UNSCREW");
        _ = PlayCharacterCustomAnimation("Varaza", "Lightbulb");
        await Delay(0.75f);
        InventoryAddItem("INV_LIGHTBULB");
        EnableObject("Blackscreen");
        _ = SetAnimatorState("Blackscreen", "BlackIdle");
        _ = SetAnimatorState("GFX_MATCH", "IsStruck");
        await Delay(1.5f);
    }

    async Chain LightTheLamp()
    {
        DestroyCharacter("Varaza");
        await SpawnCharacter("varazaLamp", RP_LIGHTBULB, out var varaza);
        SetPlayerCharacter("VarazaLamp", varaza);
        CharacterLookAtDirection(varaza, UpRight);
        DisableObjects("background-white-light", "shadows");
        EnableObject("background-lamp");
        FlagBoolSet("DARKROOM_LAMP", true);
        EnableNearInteraction(true);
        await Delay(3);
        DisableObject("Blackscreen");
    }
}
