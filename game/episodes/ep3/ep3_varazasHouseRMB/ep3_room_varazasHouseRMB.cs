namespace Lantern.Graphs;

/// <summary>His father shuts the book. It is the last of the memories, and the forest is entered differently after it.</summary>
public sealed class ep3_room_varazasHouseRMB : Ep3MemoryGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_varazaKid;

    public ep3_room_varazasHouseRMB()
        : base("VARAZAS_HOUSE_CUTSCENE") => OnCustomEvent("FATHER_SHUTS_BOOK", ShutBook);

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

    async Chain ShutBook()
    {
        _ = SetAnimatorState("gfx_Father", "ShutsBook");
        DialogResume();
    }
}
