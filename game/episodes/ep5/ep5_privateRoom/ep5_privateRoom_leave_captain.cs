namespace Lantern.Graphs;

/// <summary>He gets up from the bedside, not quite steadily.</summary>
public sealed class ep5_privateRoom_leave_captain : Graph
{
    public async Chain In(SceneObject to)
    {
        await Delay(2);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Delay(2);
        await MoveCharacter("", to);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft, backToIdle: true);
        await Think("AFTER_CAPTAIN");
    }
}
