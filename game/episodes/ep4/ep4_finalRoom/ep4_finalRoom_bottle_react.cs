namespace Lantern.Graphs;

/// <summary>Rirevezer cleans a needle that he has not got yet.</summary>
public sealed class ep4_finalRoom_bottle_react : RehearsalGraph
{
    public ep4_finalRoom_bottle_react() => OnReact(Dip);

    async Chain Dip()
    {
        DisableObject(Self);
        CutsceneStart();
        CharacterLookAtDirection("rirevezerPlayer", Left);
        await PlayCharacterCustomAnimation("rirevezerPlayer", "CleansNeedle");
        await Delay(0.2f);
        PlaySound("FX_NEEDLE_1");
        await Direct("COLDOPEN_PHRASE3");
        await FadeIn(0.3f);
        EnableObject("INT_VARAZA_CHAIR_NEEDLE");
        CutsceneEnd();
        ReactDone();
    }
}
