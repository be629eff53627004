namespace Lantern.Graphs;

/// <summary>The red bulb goes in, and he puts his lamp away.</summary>
public sealed class ep4_combo_lightbulb_red_lightbulb_darkRoom : Graph
{
    public ep4_combo_lightbulb_red_lightbulb_darkRoom()
    {
        OnCombine("CMB_LIGHTBULB", ScrewIn);
        Nested<FaultyBulb>();
    }

    async Chain ScrewIn()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("VarazaLamp", "ScrewsBulbIn");
        EnableObject("Blackscreen");
        await SetAnimatorState("Blackscreen", "BlackFadeOut");
        await PlaySoundToEnd("FX_BULB_SCREW");
        InventoryRemoveItem("INV_LIGHTBULB_RED");
        TurnRoomRed();
        DestroyCharacter("VarazaLamp");
        await SpawnCharacter("VarazaDarkroom", FindObject("RP_LIGHTBULB"), out var varaza);
        SetPlayerCharacter("varazaDarkRoom", varaza);
        CharacterLookAtDirection(varaza, UpRight);
        EnableObjects("INT_PAINTING_2", "empty-rats-picture", "INT_RAT_SHADOW");
        DisableObject("INT_PAINTING_1");
        StopSong(1);
        await SetAnimatorState("Blackscreen", "BlackFadeIn");
        DisableObject("Blackscreen");
        FlagBoolSet("DARKROOM_RED", true);
        EnableNearInteraction(false);
        CutsceneEnd();
        SendCustomEvent("SOUND_FAULTY_BULB");
    }

    static void TurnRoomRed()
    {
        DisableObjects("background-lamp", "lamplight-darkRoom");
        EnableObject("background-red");
        if (!InventoryHasObject("INV_CYANIDE"))
        {
            DisableObject("scn_cyanide-original");
            EnableObject("scn_cyanide");
        }
        DisableObject("foreground-darkRoom");
        EnableObject("foreground-darkRoomRed");
    }
}
