namespace Lantern.Graphs;

/// <summary>A world map. A room that has earned a new place leaves a token in a flag and loads the map, which draws the place in.</summary>
public abstract class MapGraph : Graph
{
    protected const string Token = "MAP_RETURN_TO_ROOM";

    protected async Chain DrawIn([Names(Named.Object), Names(Named.Shown)] string door)
    {
        EnableObject(door);
        await Delay(2);
        await SetState(door, "Transition");
        await Delay(2);
        await SetState(door, "Enabled");
    }

    /// <summary>Ends the start step: the player chooses where to go.</summary>
    protected async Chain Play()
    {
        CutsceneEnd();
        RoomStartDone();
    }
}
