namespace Lantern.Graphs;

/// <summary>He unbolts the back room, and ends the cutscene that the pendant began.</summary>
public sealed class ep5_opiumDen_cts_deafmute_opendoor_event : Graph
{
    public AudioClip? SFX_DEAFMUTE_OPENDOOR;

    public ep5_opiumDen_cts_deafmute_opendoor_event() => OnCustomEvent("deafmute_opendoor", OpenDoor);

    async Chain OpenDoor()
    {
        await PlayCharacterAnimation("DeafMute", Idle, Orientation.NormalLeft, backToIdle: true);
        await Delay(.5f);
        CameraFollowObject(GetCharacter("DeafMute"), false);
        await MoveCharacter("DeafMute", FindObject("wp_deafmute_door"));
        var door = FindObject("DOOR_OPIUMDEN_PRIVATEROOM");
        CharacterLookAt("DeafMute", door);
        await PlayCharacterCustomAnimation("DeafMute", "Open");
        await PlaySoundToEnd("SFX_DEAFMUTE_OPENDOOR", clip: SFX_DEAFMUTE_OPENDOOR);
        DoorOpen("DOOR_OPIUMDEN_PRIVATEROOM");
        PlaySound("FX_DOOR_OPEN", door);
        await MoveCharacter("DeafMute", FindObject("SP_DeafMute"));
        _ = PlayCharacterAnimation("DeafMute", Idle, Orientation.NormalLeft, backToIdle: true);
        FlagBoolSet("DEAFMUTE_SOLVED", true);
        CutsceneEnd();
        CameraFollowObject(Player, false);
    }
}
