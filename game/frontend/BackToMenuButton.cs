namespace Lantern.Graphs;

/// <summary>A thing in a room that leaves the episode for a main menu.</summary>
public abstract class BackToMenuButton : Graph
{
    protected BackToMenuButton(Action leave) =>
        OnReact(async () =>
        {
            CutsceneStart();
            PlaySound("CLICK");
            leave();
        });
}
