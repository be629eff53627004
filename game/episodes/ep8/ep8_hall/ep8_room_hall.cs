namespace Lantern.Graphs;

public sealed class ep8_room_hall : HouseRoomGraph
{
    public bool GRAMOPHONE_ENABLED = true;

    protected override async Chain Start()
    {
        FollowGramophone();
        RoomStartDone();
        if (Once("HALL_FIRST_TIME"))
            PlaySound("AMB_VEIL_DOOR_TRIGGER_2");
        KeepLooping(Whispering);
        StopSound("SFX_CROWS", 1);
        _ = SetAnimatorState("clock-anim", "clock-anim");
        ShowCC("AMB_CLOCK", left: false, right: true, immediate: false);
    }

    protected override async Chain Exit()
    {
        await base.Exit();
        StopSound("CLOCK_TICK", 1);
    }

    protected override async Chain Debug() => FlagBoolSet("GRAMOPHONE_ENABLED", GRAMOPHONE_ENABLED);
}
