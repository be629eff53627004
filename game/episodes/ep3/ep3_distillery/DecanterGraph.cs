namespace Lantern.Graphs;

/// <summary>Work at the still. While it lasts, one drawing shows both him and the still.</summary>
public abstract class DecanterGraph : Graph
{
    /// <summary>The work lasts as long as its sound, whatever the length of the movement.</summary>
    protected async Chain Hear([Names(Named.Sound)] string sound)
    {
        await Delay(0.5f);
        await PlaySoundToEnd(sound);
    }

    protected void StepBack([Names(Named.Here)] string drawing, [Names(Named.Here), Names(Named.Shown)] string still)
    {
        FinishFakeAnimation(drawing);
        TeleportCharacter("Varaza", FindObject("RP_DECANTER"));
        EnableObject(still);
    }
}
