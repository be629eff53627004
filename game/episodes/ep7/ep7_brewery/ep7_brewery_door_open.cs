namespace Lantern.Graphs;

public sealed class ep7_brewery_door_open : Graph
{
    public float FadeTime;

    public ep7_brewery_door_open() => OnDoorOpen(Climb);

    async Chain Climb()
    {
        if (!IsAtDoor)
        {
            LoadRoom("ep7_burntHouseInt", fadeOut: true);
            return;
        }
        CutsceneStart();
        _ = FadeOut(FadeTime);
        await StartFakeAnimation("Fake-zizuvuraz-ladder", "Ladder-up");
        CutsceneEnd();
        LoadRoom("ep7_burntHouseInt", fadeOut: false);
    }
}
