namespace Lantern.Rooms;

/// <summary>A small house in which everything can be tried that a player can do.</summary>
public abstract class HouseRoom : RoomScene
{
    /// <summary>The songs above the ground, and below it.</summary>
    public const string Upstairs = "OPENING",
        Downstairs = "PREVIOUSLY";

    static readonly CharacterTemplate guest = new("guest", "Guest", Art.People.Varaza);

    public static readonly CharacterTemplate Porter = new("porter", "Porter", Art.People.Undertaker) { IsExtra = true };

    public override IReadOnlyList<CharacterTemplate> Cast => [guest, Porter];
}
