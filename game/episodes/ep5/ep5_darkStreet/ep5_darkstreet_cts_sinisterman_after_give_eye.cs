namespace Lantern.Graphs;

/// <summary>He tries the eye left and right, and goes.</summary>
public sealed class ep5_darkstreet_cts_sinisterman_after_give_eye : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        CutsceneStart();
        InventoryRemoveItem("INV_CRYSTALEYE");
        _ = PlayCharacterCustomAnimation("", "GivesEye");
        await Delay(.8f);
        await PlayCharacterCustomAnimation("SinisterMan", "FitsEye");
        ChangeAnimatorController("SinisterMan", "WITH_BOTH_EYES");
        _ = PlayCharacterAnimation("SinisterMan", Idle, Orientation.NormalLeft);
        await Delay(.7f);
        _ = PlayCharacterAnimation("SinisterMan", Idle, Orientation.NormalRight, backToIdle: true);
        await Delay(.7f);
        await MoveCharacter("SinisterMan", GetObjectByName("Way Point2"));
        await MoveCharacter("SinisterMan", GetObjectByName("Way Point1"));
        await MoveCharacter("SinisterMan", GetObjectByName("Way Point3"));
        await FadePeople(1, "SinisterMan");
        DisableObjects("INT_SINISTERMAN", "CMB_SINISTERMAN", "SCN_SINISTERMAN_BLOCK");
        FlagBoolSet("SINISTERMAN_CTS_DONE", true);
        CutsceneEnd();
        Raise(Out);
        await BringBackTheStreet();
    }

    // An item's script outlives the room, and the street must not be heard indoors.
    async Chain BringBackTheStreet()
    {
        var street = CurrentRoom;
        await PlaySoundToEnd("SFX_SINISTERMAN_AWAY");
        if (CurrentRoom != street)
            return;
        PlaySong("SILENCE", false);
        PlaySound("AMB_STREET", loop: true);
    }
}
