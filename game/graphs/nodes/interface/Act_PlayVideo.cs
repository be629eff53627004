namespace Lantern.Graphs;

/// <summary>Plays what is on a screen from its beginning. It finishes at its end, and at once where there is nothing to see.</summary>
[Palette("_QEV/Video", "Play Video")]
public sealed class Act_PlayVideo : LatentNode, IPolled
{
    Animator? film;
    bool isPlaying;
    bool hasBegun;

    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? obj)
    {
        film = obj.OrNull()?.Get<Animator>();
        film?.Play(film.CurrentState().Hash, 0, 0);
        (isPlaying, hasBegun) = (true, false);
    }

    public void Update()
    {
        // what was played before may have been at its end
        var isNew = !hasBegun;
        hasBegun = true;
        if (!isPlaying || isNew || film.OrNull()?.CurrentState().NormalizedTime < 1)
            return;
        isPlaying = false;
        Finish(Finished);
    }
}
