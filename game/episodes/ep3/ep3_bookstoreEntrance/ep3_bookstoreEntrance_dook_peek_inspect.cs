/*
 * Plays the look through the shop's keyhole, with FIRST_PEEK choosing between darkness and the
 * eye. FadeToKeyhole takes the street and the inventory away, and ShowStreet brings them back;
 * each look calls them as a pair, with the screen dark at both exchanges. The second look leaves
 * the screen dark, and FallBack must follow to fade in, open the door and give the player back his
 * figure.
 */
namespace Lantern.Graphs;

/// <summary>Two looks through the keyhole. The second is returned, and the door opens.</summary>
public sealed class ep3_bookstoreEntrance_dook_peek_inspect : Graph
{
    const string ShopDoor = "DOOR_BOOKSTOREENTRANCE_BOOKSTORERECEPTION";

    public ep3_bookstoreEntrance_dook_peek_inspect() => OnInspect(Peek);

    async Chain Peek()
    {
        CutsceneStart();
        if (FlagBoolCheck("FIRST_PEEK"))
        {
            await SeeTheEye();
            await FallBack();
        }
        else
        {
            await SeeNothing();
        }
        CutsceneEnd();
        InspectDone();
    }

    async Chain SeeNothing()
    {
        EnableFastTravel("DOOR_BOOKSTOREENTRANCE_MAUSOLEUM", false);
        EnableFastTravel("DOOR_BOOKSTOREENTRANCE_SEWERENTRANCE", false);
        await Think("KEYHOLE_NOTICE");
        await FadeToKeyhole(1);
        PlaySound("FX_KEYHOLE_1");
        await Delay(3);
        await FadeOut(1);
        DisableObject("keyhole");
        ShowStreet();
        await FadeIn(1);
        await Think("KEYHOLE_DARKNESS");
        // Set at the end of the first look. From here on both this graph and the triggers take
        // their other branch.
        FlagBoolSet("FIRST_PEEK", true);
    }

    async Chain SeeTheEye()
    {
        // The flag keeps the street without music at later starts of the room too.
        FlagBoolSet("BOOKSTOREENTRANCE_NOSONG", true);
        StopSong(1);
        await FadeToKeyhole(0.25f);
        // Not awaited: the sound comes 1 into the state below, which lasts 2.
        _ = HearItCome();
        await SetAnimatorState("keyhole", "KeyholeSimurg");
        DisableObject("keyhole");
        // The single picture gives way to the layers, because the montage has to move the pupil
        // alone.
        EnableObjects("black-bg", "crow-iris", "crow-body", "crow-pupil1", "keyhole-fg");
        await SetAnimatorState("keyhole-montage", "KeyholeMontage");
        await FadeOut(0.5f);
        DisableObjects("black-bg", "crow-iris", "crow-body", "crow-pupil1", "keyhole-fg");
        ShowStreet();
        // Enabled while the screen is still dark, so that the hole is there when the street is
        // seen again.
        EnableObject("gfx_PeckedDoor");
        await Delay(1);
    }

    async Chain HearItCome()
    {
        await Delay(1);
        PlaySound("FX_KEYHOLE_2");
    }

    async Chain FallBack()
    {
        // The fade is begun but awaited only after the double has started, so he is already on the
        // floor as the picture returns.
        var fade = FadeIn(0.5f);
        _ = StartFakeAnimation("fakeVaraza_floor", "VarazaFloor");
        await fade;
        await Delay(0.5f);
        // The trigger disabled the door when it brought up the keyhole, so it has to be enabled
        // before it can open.
        EnableObject(ShopDoor);
        DoorOpen(ShopDoor);
        _ = SetAnimatorState("gfx_PeckedDoor", "Opens");
        await PlaySoundToEnd("FX_DOOR_OPEN");
        await Delay(0.5f);
        // The player's figure is set to the marker where the double stands, and placed there again
        // once the double is finished. He therefore gets up and walks on from the same spot.
        var marker = FindObject("ep3_backwards");
        SetPlayerCharacter("Varaza", marker);
        FinishFakeAnimation("fakeVaraza_floor");
        TeleportCharacter(Player, marker);
        CharacterLookAtDirection("Varaza", Right);
        // With both areas gone, walking off no longer brings a knock.
        DisableObjects("trigger_left", "trigger_right");
        EnableObject("DoorHole");
        DisableObject("gfx_PeckedDoor");
        // The door is open, so the keyhole hotspot takes itself away.
        DisableObject(Self);
    }

    async Chain FadeToKeyhole(float seconds)
    {
        await PlayCharacterCustomAnimation("Varaza", "BendsToKeyhole");
        await FadeOut(seconds);
        ShowInventory(false);
        EnableObject("keyhole");
        // Disabled only after the fade to black, so the exchange is not seen.
        DisableObjects("gfx_backgroundBookstoreEntrance", "darkness_backgroundBookstoreEntrance");
        await FadeIn(seconds);
    }

    void ShowStreet()
    {
        _ = PlayCharacterAnimation("Varaza", Idle, backToIdle: true);
        EnableObjects("darkness_backgroundBookstoreEntrance", "gfx_backgroundBookstoreEntrance");
        ShowInventory(true);
    }
}
