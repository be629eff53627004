namespace Lantern.Rooms;

/// <summary>A small house in which everything can be tried that a player can do.</summary>
public abstract class HouseRoom : RoomScene
{
    static readonly Template guest = new("guest", "Guest", Art.People.Varaza);

    public static readonly Template Porter = new("porter", "Porter", Art.People.Undertaker) { IsExtra = true };

    public override IReadOnlyList<Template> Company => [guest, Porter];
}
