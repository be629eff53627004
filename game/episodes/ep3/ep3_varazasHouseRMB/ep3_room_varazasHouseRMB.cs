namespace Lantern.Graphs;

/// <summary>His father shuts the book. It is the last of the memories, and the forest is entered differently after it.</summary>
public sealed class ep3_room_varazasHouseRMB() : Ep3MemoryGraph("VARAZAS_HOUSE_CUTSCENE")
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_varazaKid;

    protected override Chain Awake() => AwakeWith(Spawpoints, "varazaKid", "VarazaKid");

    protected override void Arrange()
    {
        FlagBoolSet("VARAZASHOUSE_VISITED", true);
        DisableObject("Blackscreen_forestOfMemories");
        EnableObject("FlashPost_forestOfMemories");
    }

    protected override async Chain Play()
    {
        await MoveCharacter("varazaKid", wp_varazaKid);
        await Delay(1);
        await Talk("ep3_varazasDad");
    }
}
