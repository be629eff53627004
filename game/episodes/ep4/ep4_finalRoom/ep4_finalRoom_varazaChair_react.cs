namespace Lantern.Graphs;

/// <summary>Rirevezer sees to the reader's chair.</summary>
public sealed class ep4_finalRoom_varazaChair_react : RehearsalGraph
{
    public ep4_finalRoom_varazaChair_react() => OnReact(SetChair);

    async Chain SetChair()
    {
        DisableObject(Self);
        CutsceneStart();
        CharacterLookAtDirection("rirevezerPlayer", Right);
        await PlayCharacterCustomAnimation("rirevezerPlayer", "TurnsChair");
        _ = PlayCharacterCustomAnimation("rirevezerPlayer", "RirevezerHand");
        await Delay(0.5f);
        await Direct("COLDOPEN_PHRASE2");
        await FadeIn(0.3f);
        CutsceneEnd();
        _ = PlayCharacterCustomAnimation("rirevezerPlayer", "Idle");
        EnableObject("INT_BOTTLE");
        ReactDone();
    }
}
