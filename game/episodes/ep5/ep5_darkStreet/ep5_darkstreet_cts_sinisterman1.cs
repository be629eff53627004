namespace Lantern.Graphs;

/// <summary>He comes down the steps, stands in the way and holds out his hand.</summary>
public sealed class ep5_darkstreet_cts_sinisterman1 : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(SceneObject? WayPoint_1, SceneObject? WayPoint_2)
    {
        CutsceneStart();
        ShowInventory(false);
        AbortMovement();
        DisableObject("TRG_SINISTERMAN1");
        EnableObjects("SCN_SINISTERMAN_BLOCK", "CMB_SINISTERMAN", "INT_SINISTERMAN");
        StopSound("AMB_STREET", 4);
        PlaySong("SINISTERMAN_1", true);
        var descent = MoveCharacter("SinisterMan", GetObjectByName("Way Point1"));
        await PlaySoundToEnd("SFX_SINISTERMAN_APROACH");
        await descent;
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        await MoveCharacter("SinisterMan", WayPoint_1);
        await MoveCharacter("SinisterMan", WayPoint_2);
        await PlayCharacterCustomAnimation("SinisterMan", "Hand-left");
        FlagBoolSet("SINISTERMAN_DEMAND_EYE", true);
        ShowInventory(true);
        CutsceneEnd();
        Raise(Out);
    }
}
