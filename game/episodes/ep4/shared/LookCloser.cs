/*
 * Inspecting the object starts a cutscene, then loads the close-up room named in the constructor,
 * fading out.
 */
namespace Lantern.Graphs;

/// <summary>An inspection that opens a close-up.</summary>
public abstract class LookCloser : Graph
{
    protected LookCloser([Names(Named.Room)] string closeUp) => OnInspect(() => Open(closeUp));

    static async Chain Open(string closeUp)
    {
        CutsceneStart();
        LoadRoom(closeUp, fadeOut: true);
    }
}
