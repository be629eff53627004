namespace Lantern.Graphs;

// After the talk: the monsignor finishes his prayer, and the undertaker comes for Varaza.
public sealed partial class ep2_room_secretRoom
{
    const string Fire = "FX_ROOM_SECRET_ROOM_SMALL_FIRE";

    async Chain Burn()
    {
        ShowInventory(false);
        _ = PlayCharacterCustomAnimation(Monsignor, "Monsignorold-burning-1");
        await Delay(1.1f);
        PlaySound("FX_ROOM_SECRET_ROOM_LANTERN_FALL");
        PlaySound(Fire);
        await Delay(2.4f);
        await SayInTheDark("DLG_VARAZA_VERARE_SECRET_ROOM_9");
        await BurnOn("Monsignorold-burning-2");
        await SayInTheDark("DLG_VARAZA_VERARE_SECRET_ROOM_10");
        await BurnOn("Monsignorold-burning-3");
        await SayInTheDark("DLG_VARAZA_VERARE_SECRET_ROOM_11");
        await Delay(0.5f);
    }

    async Chain SayInTheDark([Names(Named.Title)] string words)
    {
        _ = ShowTextLabel(Text_burning, words, fadeTime: 0.2f);
        _ = SetAnimatorState("blackscreen", "BlackscreenShowing");
        PlaySound("FX_SCARY_HIT_5");
        await Delay(1);
        _ = HideTextLabel(Text_burning, 0.2f);
        _ = SetAnimatorState("blackscreen", "BlackscreenHiding");
    }

    async Chain BurnOn(string movement)
    {
        _ = PlayCharacterCustomAnimation(Monsignor, movement);
        await Delay(2);
        StopSound(Fire);
    }

    async Chain Ambush()
    {
        await MoveCharacter("Varaza", wp_durududu5);
        CharacterLookAt("Varaza", wp_verare2);
        await Delay(1.5f);
        await MoveCharacter("Varaza", wp_durududu4);
        _ = PlayCharacterAnimation("Varaza", Crouch, Orientation.UpRight);
        await Delay(0.5f);
        var undertakerComes = MoveCharacter("Undertaker", wp_zuduzev1);
        _ = RiseTooLate();
        await undertakerComes;
        _ = PlayCharacterCustomAnimation("Undertaker", "Threating");
        await PlayCharacterCustomAnimation("Varaza", "FakePlayer1");
    }

    async Chain RiseTooLate()
    {
        await Delay(2.5f);
        _ = PlayCharacterAnimation("Varaza", RiseUp, Orientation.UpRight);
        await Delay(0.5f);
        CharacterLookAtDirection("Varaza", Right);
    }

    /// <summary>Heard, and seen by him who lies in it.</summary>
    async Chain Bury()
    {
        StopSong(0.25f);
        await Delay(0.25f);
        await FadeOut(0);
        await PlaySoundToEnd("FX_ROOM_SECRET_ROOM_HIT_HEAD");
        _ = SetAnimatorState("GFX_FROM_WITHIN", "IsShut");
        await Delay(0.75f);
        await PlaySoundToEnd("FX_ROOM_SECRET_ROOM_CLOSE_COFFIN");
        await Delay(0.75f);
        _ = SetAnimatorState("GFX_FROM_WITHIN", "IsFilledIn");
        await PlaySoundToEnd("FX_ROOM_SECRET_ROOM_FILLING_GRAVE");
        await Delay(1.5f);
    }
}
