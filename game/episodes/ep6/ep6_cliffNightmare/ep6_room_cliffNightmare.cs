/*
 * Hides the inventory and leaves the rest to the nested cutscene, which takes both timings and
 * loads the next room.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_cliffNightmare : Graph
{
    public float Birds_Duration = 1.5f;
    public float Fade_In_Duration = 1.5f;

    public ep6_room_cliffNightmare() => OnRoom(AwakeInTheDark, Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        await Nested<ep6_cliff_cts_nightmare>().In(Birds_Duration, Fade_In_Duration);
    }
}
