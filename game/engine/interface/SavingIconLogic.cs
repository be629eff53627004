namespace Lantern;

/// <summary>
/// Shows that something is being written. It plays its loop to the end before it closes, so that it never flickers when that was quick.
/// </summary>
public sealed class SavingIconLogic : Behaviour
{
    Animator? animator;

    /// <summary>Set by whoever has written.</summary>
    public bool SavingFinished { get; set; }
    public bool saving { get; private set; }

    public void SavingStarted()
    {
        saving = true;
        animator?.SetBool("Saving", true);
    }

    public void IdleAnimationFinished()
    {
        if (SavingFinished)
            animator?.SetBool("SavingFinished", true);
        else
            animator?.Play("LoadingIdle", 0, 0);
    }

    public void EndAnimationFinished()
    {
        saving = SavingFinished = false;
        animator?.SetBool("Saving", false);
        animator?.SetBool("SavingFinished", false);
    }

    protected override void Start() => animator = Get<Animator>();
}
