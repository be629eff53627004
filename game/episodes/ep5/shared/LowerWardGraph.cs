namespace Lantern.Graphs;

/// <summary>A cell of the lower wards.</summary>
public abstract class LowerWardGraph : Ep5RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        Nested<ep5_music_asylum_part_2>().In();
    }
}
