namespace Lantern.Graphs;

/// <summary>A game saved after the captain's tale goes on with the doctor still at the bedside.</summary>
public sealed class ep5_room_privateRoom : Ep5RoomGraph
{
    public required SceneObject captain_rp;
    public required SceneObject wp_captain_end;

    public ep5_room_privateRoom() => OnCustomEvent("CAPTAIN_LASTPART", LeaveBedside);

    protected override async Chain Start()
    {
        PlaySong("SILENCE", false);
        if (!FlagBoolCheck("TALKTO_CAPTAIN"))
            PlaySound("AMB_PRIVATEROOM", loop: true);
        else if (!FlagBoolCheck("TALKTO_CAPTAIN_LASTPART"))
            SendCustomEvent("CAPTAIN_LASTPART");
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0, "AMB_PRIVATEROOM");

    protected override async Chain Debug() => InventoryAddItem("INV_SALTS");

    async Chain LeaveBedside()
    {
        CutsceneStart();
        TeleportCharacter("", captain_rp);
        _ = PlayCharacterAnimation("", Crouch, Orientation.UpRight, offset: 1);
        FlagBoolSet("TALKTO_CAPTAIN_LASTPART", true);
        await Nested<ep5_privateRoom_leave_captain>().In(wp_captain_end);
        CutsceneEnd();
    }
}
