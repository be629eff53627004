namespace Lantern.Graphs;

public sealed class ep5_mirrorroom_trigger_chair2 : MirrorRoomChairs
{
    protected override void Swap(bool inside)
    {
        if (FlagBoolCheck("MIRROR_WINDOW_CLOSED"))
            Swap(inside, "chair1_AP", "chair1_BP");
        else
        {
            Swap(inside, "chair_opened_2_AP", "chair_opened_2_BP");
            Swap(inside, "chair_opened_3_AP", "chair_opened_3_BP");
        }
    }
}
