namespace Lantern.Graphs;

/// <summary>The young monsignor keeps him in.</summary>
public sealed class ep3_room_schoolHallRMB() : Ep3MemoryGraph("SCHOOL_HALL_CUTSCENE")
{
    public required SceneObject wp_monsignor;

    protected override void Arrange() => CharacterLookAtDirection("monsignorYoung", Right);

    protected override async Chain Play()
    {
        await Talk("ep3_verare");
        await Delay(1);
        await MoveCharacter("monsignorYoung", wp_monsignor);
    }
}
