namespace Lantern.Graphs;

public sealed class ep5_room_ending : Graph
{
    public required SceneObject Zizuvuraz_Knocking;
    public required SceneObject IMAGE1;
    public required SceneObject CrowsFinal;
    public required SceneObject Crows1;
    public required SceneObject IMAGE4;
    public required SceneObject IMAGE2;
    public required SceneObject IMAGE3;

    public ep5_room_ending() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        foreach (var later in new[] { IMAGE2, IMAGE3, IMAGE4, Zizuvuraz_Knocking, Crows1 })
            MakeInvisible(later);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        _ = FadeIn(0);
        await Nested<ep5_ending_cts>().In(Zizuvuraz_Knocking, IMAGE1, CrowsFinal, Crows1, IMAGE4, IMAGE2, IMAGE3);
    }
}
