namespace Lantern.Graphs;

public sealed class ep6_maze_trg_noises : Graph
{
    [Names(Named.Sound, Needed = true)]
    public string Sfx = "";

    public ep6_maze_trg_noises() => OnTrigger(enter: Listen);

    async Chain Listen(SceneObject other)
    {
        if (other != Player)
            return;
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        await PlaySoundToEnd(Sfx);
        CutsceneEnd();
        DisableObject(Self);
        GoOnTo(errand);
    }
}
