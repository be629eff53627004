namespace Lantern.Graphs;

public sealed class ep8_office_attic_door_open : Graph
{
    public ep8_office_attic_door_open() => OnDoorOpen(Climb);

    async Chain Climb()
    {
        if (!IsAtDoor)
        {
            LoadRoom("ep8_attic", true);
            return;
        }
        CutsceneStart();
        _ = StartFakeAnimation("GFX_FAKE_LADDER_ZIZUVURAZ", "Ladder-up");
        await Delay(2);
        await FadeOut(1);
        LoadRoom("ep8_attic", false);
    }
}
