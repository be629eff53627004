namespace Lantern.Graphs;

/// <summary>He stops before somebody in the corridor. A sound begins, and the doctor asks what he sees.</summary>
public abstract class VisionAppears : Graph
{
    protected VisionAppears([Names(Named.Sound)] string sound, [Names(Named.Here), Has<Label>] string label, [Names(Named.Title)] string text) =>
        OnTriggerOnce(() => Behold(sound, label, text));

    async Chain Behold(string sound, string label, string text)
    {
        var errand = Errand;
        CutsceneStart();
        PlaySound(sound, loop: true);
        AbortMovement("VarazaLamp");
        await Delay(1.5f);
        await TellOnLabel(label, text);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
