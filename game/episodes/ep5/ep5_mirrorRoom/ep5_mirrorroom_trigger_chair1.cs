namespace Lantern.Graphs;

public sealed class ep5_mirrorroom_trigger_chair1 : MirrorRoomChairs
{
    protected override void Swap(bool inside)
    {
        if (FlagBoolCheck("MIRROR_WINDOW_CLOSED"))
            Swap(inside, "chair2_AP", "chair2_BP");
        else
        {
            Swap(inside, "chair_opened_1_AP", "chair_opened_1_BP");
            Swap(inside, "chair_opened_4_AP", "chair_opened_4_BP");
        }
    }
}
