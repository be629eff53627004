/*
 * Runs once as a single chain: input is held, the screen goes dark, titles alternate with pauses,
 * MeetTheEye flashes its picture, and the office room is loaded.
 */
namespace Lantern.Graphs;

/// <summary>The end of the corridor: the doctor loses hold of him, something looks back, and he is woken.</summary>
public sealed class ep2_corridorHpn_trigger_5 : Graph
{
    public ep2_corridorHpn_trigger_5() => OnTriggerOnce(ReachTheEnd);

    async Chain ReachTheEnd()
    {
        CutsceneStart();
        AbortMovement("VarazaLamp");
        await FadeOut(0.3f);
        await ShowTitleUI("HIPNOSIS_4");
        await Delay(1);
        await ShowTitleUI("HIPNOSIS_5");
        await Delay(1);
        await ShowTitleUI("HIPNOSIS_6");
        await Delay(0.2f);
        await MeetTheEye();
        StopSound("FX_ROOM_HIPNOSIS_HEAVYBREATHING");
        await ShowTitleUI("HIPNOSIS_7");
        PlaySound("FX_ROOM_DROFFICE_HYPNO_OUT");
        // No second fade is needed, because MeetTheEye has already left the screen dark.
        LoadRoom("ep2_drOfficeIntro", fadeOut: false);
    }

    async Chain MeetTheEye()
    {
        PlaySound("FX_ROOM_HIPNOSIS_EYEOFTHEBIRD");
        // Not awaited, so the eye's animation runs inside the 1.9 seconds of light.
        _ = FadeIn(0);
        _ = SetAnimatorState("CrowEye", "CrowEye");
        await Delay(1.9f);
        _ = FadeOut(0);
    }
}
