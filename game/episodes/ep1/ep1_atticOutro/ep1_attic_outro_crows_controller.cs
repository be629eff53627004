namespace Lantern;

/// <summary>Every few seconds one or two of the crows in the attic stir.</summary>
public sealed class ep1_attic_outro_crows_controller : StirringCrows
{
    protected override void Start() => StartRoutine(AtticCrowsController());

    IEnumerator<Wait?> AtticCrowsController()
    {
        while (true)
        {
            yield return Wait.Seconds(RandomWait());
            Stir();
        }
    }
}
