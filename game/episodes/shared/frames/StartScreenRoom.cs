namespace Lantern.Rooms;

/// <summary>The plan of a start screen, for a build that holds one episode alone.</summary>
public abstract class StartScreenRoom : RoomScene
{
    protected override bool IsMenu => true;

    /// <summary>A ticket that the room's graph labels.</summary>
    protected ObjectBuilder Offer(float x, float y, string name, GraphComponent graph) =>
        Hang(x, y, Ticket(), name).Tone(0).With(new FloatingText { TextColor = UiColors.Ink, DropShadow = false }).NotSaved().Hotspot(graph).WithoutWalking();
}
