namespace Lantern.Rooms;

/// <summary>Dark for a moment, between the first scenes and the menus.</summary>
partial class transitory
{
    protected override bool IsMenu => true;

    protected override void Build() => Plays(new TransitoryLogic(), new transitory_Component());
}
