namespace Lantern.Rooms;

/// <summary>Dark for a moment, between the first scenes and the menus.</summary>
public sealed class transitory : RoomScene
{
    protected override bool IsMenu => true;

    protected override void Build() => Runs(new TransitoryLogic(), new transitory_Component());
}
