namespace Lantern.Graphs;

/// <summary>He reads the letter in her lap; the first time something falls out of her hair.</summary>
public sealed class ep1_guestroom_anna_react : Graph
{
    public required SceneObject LookAt;

    public ep1_guestroom_anna_react() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Delay(0.25f);
        await ReadPaper("ANNA_LETTER_PAGE_1", "ANNA_LETTER_PAGE_2");
        StatBoolSet("NOTE_1_5", true);
        if (!FlagBoolCheck("HAIRPIN_FALLEN"))
        {
            EnableObjects("HAIRPIN_GFX", "INT_HAIRPIN");
            PlaySound("FX_HAIRPIN");
            await SetAnimatorState("HAIRPIN", "Hairpin_Fall");
            FlagBoolSet("HAIRPIN_FALLEN", true);
        }
        CutsceneEnd();
        ReactDone();
    }
}
