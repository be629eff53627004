/*
 * Stops him once to hear a sound out, then sends him on with the errand noted before his movement
 * was aborted.
 */
namespace Lantern.Graphs;

public sealed class ep6_maze_trg_noises : Graph
{
    [Names(Named.Sound, Needed = true)]
    public string Sfx = "";

    public ep6_maze_trg_noises() => OnTriggerOnce(Listen);

    async Chain Listen()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        await PlaySoundToEnd(Sfx);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
