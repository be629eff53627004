namespace Lantern.Graphs;

/// <summary>Runs a scene that has no plan yet. Its arrow leads to the room before, or to the menu where the episode has none.</summary>
public sealed class UnwrittenSceneGraph : Graph
{
    public UnwrittenSceneGraph()
    {
        OnRoom(async () => RoomAwakeDone(), async () => RoomStartDone(), ExitAtOnce);
        OnReact(GoBack);
    }

    async Chain GoBack()
    {
        ReactDone();
        if (PreviousRoom != CurrentRoom && EpisodeId.Of(PreviousRoom) == EpisodeId.Of(CurrentRoom))
            LoadRoom(PreviousRoom, fadeOut: true);
        else
            BackToMainMenu();
    }
}
