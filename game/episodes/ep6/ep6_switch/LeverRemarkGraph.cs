namespace Lantern.Graphs;

/// <summary>Something that shows how a lever stands.</summary>
public abstract class LeverRemarkGraph : Graph
{
    public string SWITCH = "SWITCH_1_STATE";

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE_POSE_A = "";

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE_POSE_B = "";
    public bool HideInventory;

    protected async Chain Remark()
    {
        await Think(FlagStringCheck(SWITCH, "SideA") ? SENTENCE_POSE_A : SENTENCE_POSE_B);
        if (HideInventory)
            ShowInventory(false);
    }
}
