namespace Lantern.Graphs;

/// <summary>Rirevezer takes the needle, sets it, and the play goes on.</summary>
public sealed class ep4_combo_needle_rirevezer_2_finalRoom : Graph
{
    public ep4_combo_needle_rirevezer_2_finalRoom() => OnCombine("CMB_RIREVEZER_2", HandOver);

    async Chain HandOver()
    {
        CutsceneStart();
        await SetAnimatorState("varaza-chair-IDLE_foreground", "HandsNeedle");
        await PlayCharacterCustomAnimation("rirevezer", "Idle");
        InventoryRemoveItem("INV_NEEDLE");
        await GoRoundTheChair();
        await SetNeedle();
        await ShowWhatIsBehind();
        CutsceneEnd();
        LoadRoom("ep4_veridovadeHouse", fadeOut: false);
    }

    async Chain GoRoundTheChair()
    {
        CharacterLookAtDirection("rirevezer", Left);
        await Delay(0.5f);
        await MoveCharacter("rirevezer", FindObject("wp_rirevezer_table"));
        await PlaySoundToEnd("FX_NEEDLE_1");
        await MoveCharacter("rirevezer", FindObject("wp_rirevezer_chair_front"));
        await MoveCharacter("rirevezer", FindObject("wp_rirevezer_chair_back"));
        CharacterLookAtDirection("rirevezer", UpLeft);
        DisableObjects("trigger_chairFinal", "varaza-chair-IDLE_foreground", "chairFinal_foreground");
        EnableObjects("chairFinal", "varaza-chair-IDLE");
        await Delay(1);
    }

    async Chain SetNeedle()
    {
        var gesture = SetAnimatorState("ACT_RIREVEZER", "RirevezerNeedle");
        _ = FindGroove();
        await gesture;
        StopSong(0);
        await Delay(0.5f);
    }

    async Chain FindGroove()
    {
        await Delay(1);
        PlaySound("FX_NEEDLE_2");
    }

    async Chain ShowWhatIsBehind()
    {
        PlaySound("FX_NEEDLE_AMBIENCE");
        await Delay(1);
        ShowInventory(false);
        // looked up only now: the needle is older than this room
        _ = DestroyObject(FindObject("Fx"));
        EnableObject("Nightmare");
        await Delay(5.75f);
        await FadeOut(0);
        await PlaySoundToEnd("FX_LOGOHIT");
    }
}
