namespace Lantern.Graphs;

/// <summary>He stops short at the sight of it.</summary>
public sealed class ep5_hideout_trg_machine : Graph
{
    public AudioClip? SfxFearMask;

    [Names(Named.Sound)]
    public string SfxFearMaskId = "";

    public ep5_hideout_trg_machine() => OnTriggerOnce(Startle);

    async Chain Startle()
    {
        var errand = Errand;
        CutsceneStart();
        PlaySound(SfxFearMaskId, clip: SfxFearMask);
        AbortMovement();
        await Delay(1);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
