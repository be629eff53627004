namespace Lantern.Graphs;

/// <summary>The den as he dreams it: it opens on a stage, where two beasts sit waiting.</summary>
public sealed class ep5_room_opiumDenNightmare : Ep5RoomGraph
{
    public required SceneObject SpawnPointVulture;
    public required SceneObject SpawnPointSnake;

    protected override async Chain Arrange()
    {
        await SpawnCharacter("Vulture", SpawnPointVulture, out _);
        await SpawnCharacter("Snake", SpawnPointSnake, out _);
        _ = PlayCharacterCustomAnimation("Vulture", "Sit");
        _ = PlayCharacterCustomAnimation("Snake", "Sit");
    }

    protected override async Chain Start()
    {
        MakeInvisible("SCN_ANIMAL_GREETINGS");
        RoomStartDone();
        Nested<ep5_music_exteriors>().In();
    }
}
