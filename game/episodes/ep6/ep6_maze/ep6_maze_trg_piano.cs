namespace Lantern.Graphs;

/// <summary>He has come too near: whoever played, stops for good.</summary>
public sealed class ep6_maze_trg_piano : Graph
{
    public ep6_maze_trg_piano() => OnTriggerOnce(Silence);

    async Chain Silence()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        StopSound("SFX_MAZE_PIANO");
        await PlaySoundToEnd("SFX_MAZE_PIANO_STOP");
        FlagBoolSet("MAZE_PIANO_STOP", true);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
