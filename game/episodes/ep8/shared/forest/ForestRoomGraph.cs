namespace Lantern.Graphs;

/// <summary>One of the three rooms between which the forest's doors lead.</summary>
public abstract class ForestRoomGraph : Season2RoomGraph
{
    public required SceneObject Camera;

    protected override Chain Exit() => ExitStopping(1, "SFX_WIND_FOREST");

    /// <summary>While the screen is still covered, he and the camera go to where the last door lets out.</summary>
    protected async Chain ArriveAt([Names(Named.Standing)] string place)
    {
        TeleportCharacter(Player, GetObjectByName(place));
        Camera.Get<RoomCamera>()!.ResetCamera();
        await FadeIn(1);
    }
}
