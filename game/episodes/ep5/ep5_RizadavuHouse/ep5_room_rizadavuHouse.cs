namespace Lantern.Graphs;

/// <summary>He wakes on his friend's sofa.</summary>
public sealed class ep5_room_rizadavuHouse : Graph
{
    public required SceneObject RizadavuSP;
    public required SceneObject ZizuvurazSP;
    public required SceneObject ZizuvurazWP1;

    public ep5_room_rizadavuHouse() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnCharacter("rizadavu", RizadavuSP, out _);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        await Nested<ep5_rizadavuhouse_cts_part_1>().In();
        await SpawnCharacter("zizuvuraz", ZizuvurazSP, out _);
        await Nested<ep5_rizadavuhouse_cts_part_2>().In(ZizuvurazWP1);
        await Delay(2);
        LoadRoom("ep5_arrival", true);
    }
}
