namespace Lantern.Graphs;

/// <summary>The mirrored school: the shadow whispers until it is met, and then there is a mirror to go home by.</summary>
public sealed class ep8_room_mirrorMaze : Season2RoomGraph
{
    public required SceneObject shadow_audio;

    protected override async Chain Start()
    {
        FlagBoolSet("MIRROR", true);
        RoomStartDone();
        KeepLooping("AMB_VEIL_DOOR_LAYER_1");
        FadeColor(Color.Black);
        if (FlagBoolCheck("RORO_SHADE_2_DONE"))
        {
            EnableObjects("mirror-schoolmirror", "MirrorCharacterEP8-schoolmirror", "DOOR_SCHOOLMIRROR_SCHOOL");
            if (PreviousRoomIs("ep8_f2LivingRoom"))
                _ = SetAnimatorState("mirror-schoolmirror", "LetDown");
        }
        else
            PlaySound("SFX_SCHOOL_SHADOW_NOISE", shadow_audio, loop: true);
        if (FlagBoolCheck("PIANO_HAS_MUSICSHEET") || InventoryHasObject("INV_MUSICSHEET"))
            DisableObjects("INT_MUSICSHEET", "GFX_MUSICSHEET");
        else
            EnableObjects("INT_MUSICSHEET", "GFX_MUSICSHEET");
    }

    protected override Chain Exit()
    {
        StopSound("AMB_VEIL_DOOR_LAYER_1", 1);
        return ExitStopping(.3f, "SFX_SCHOOL_SHADOW_NOISE");
    }
}
