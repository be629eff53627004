namespace Lantern.Graphs;

/// <summary>One of the three rooms between which the forest's doors lead.</summary>
public abstract class ForestRoomGraph : Season2RoomGraph
{
    /// <summary>How many doors he has taken in their order.</summary>
    public const string RightDoors = "FOREST_RIGHT_DOORS";

    public required SceneObject Camera;

    /// <summary>For each right door a lamp burns above the stage.</summary>
    protected void LightTheWay()
    {
        if (!FlagBoolCheck("VARAZA_SHADE_1_DONE"))
            return;
        EnableObject("GFX_WAY_LAMPS");
        // who has gone astray before can find a longer way
        _ = SetState("GFX_WAY_LAMPS", $"{Math.Min(FlagNumberGet(RightDoors), Rooms.ForestRoom.Doors)} lit");
    }

    protected override Chain Exit() => ExitStopping(1, "SFX_WIND_FOREST");

    /// <summary>While the screen is still covered, he and the camera go to where the last door lets out.</summary>
    protected async Chain ArriveAt([Names(Named.Standing)] string place)
    {
        TeleportCharacter(Player, GetObjectByName(place));
        Camera.Get<RoomCamera>()!.ResetCamera();
        await FadeIn(1);
    }
}
