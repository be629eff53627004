namespace Lantern.Graphs;

public sealed class ep7_room_brewery : Season2RoomGraph
{
    public float FadeTime = 3;

    public ep7_room_brewery() => OnCustomEvent("SFX_STOMP", async () => PlaySound("SFX_STOMP"));

    protected override async Chain Start()
    {
        if (PreviousRoomIs("ep7_burntHouseInt"))
            await Descend();
        if (Once("CTS_BREWERY_FIRST_TIME"))
            await ThinkAfter(1.5f, "CTS_BREWERY_FIRST_TIME");
        RoomStartDone();
    }

    async Chain Descend()
    {
        CutsceneStart();
        _ = FadeIn(FadeTime);
        await StartFakeAnimation("Fake-zizuvuraz-ladder", "Ladder-down");
        SendCustomEvent("SFX_STOMP");
        FinishFakeAnimation("anchor_point_ladder");
        await SetAnimatorState("Fake-zizuvuraz-ladder", "Off");
        CutsceneEnd();
    }
}
