namespace Lantern.Graphs;

/// <summary>In the basement a click strikes one; anywhere else it takes the box in hand.</summary>
public sealed class ep6_inv_matches : Graph
{
    public ep6_inv_matches()
    {
        OnInvClick(Click);
        OnCombine("CMB_COOKER", UseOnCooker);
    }

    async Chain Click()
    {
        if (CurrentRoom != "ep6_basement")
            InvStartCombine("INV_MATCHES");
        else if (Once("MATCHES_CLICKED_ONCE"))
            await Strike();
        else
            await ThinkInCutscene(FlagBoolCheck("STOP_MATCHES") ? "NOMOREMATCHES" : "MATCH_BURNS");
        InvClickDone();
    }

    async Chain Strike()
    {
        CutsceneStart();
        DisableObject("TRG_BASEMENT_ENTRANCE");
        _ = SpawnCharacter("zizuvurazMatches", Player, out var doctor);
        DestroyCharacter("Zizuvuraz");
        CameraFollowObject(doctor, inmediate: true);
        SetPlayerCharacter("", doctor);
        DisableAllChildren("DarkForeground");
        SendCustomEvent("MATCH_STRUCK", toAll: true);
        FlagBoolSet("EP6_MUSIC_BASEMENT_FIRST_TIME", true);
        if (CurrentSong != "AMB_MANSION_NOTE")
            PlaySong("PLAYLIST_MANSION_2", loop: false);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        CutsceneEnd();
    }

    async Chain UseOnCooker()
    {
        CutsceneStart();
        await (Once("LIGHT_COOKER") ? LightCooker() : Think("KITCHEN_ALREADY_LIGHTED"));
        CutsceneEnd();
        InvClickDone();
    }

    async Chain LightCooker()
    {
        _ = PlayCharacterAnimation("", Crouch);
        await Delay(.5f);
        PlaySound("SFX_COOKER", loop: true);
        PlaySound("SFX_MATCH_BOILER");
        await Delay(.2f);
        _ = SetState("fireLight", "KitchenFireAnimation");
        _ = SetState("FireCooker", "FireCookerAnimation");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        FlagBoolSet("COOKER_LIGHTED", true);
    }
}
