namespace Lantern.Graphs;

/// <summary>Turning the bust loosens the jaw of the lion before the house.</summary>
public abstract class BustGraph : LetterClueGraph
{
    public SceneObject? LookAt;

    protected async Chain Turn()
    {
        _ = PlayCharacterAnimation("", PickPing);
        await Delay(.2f);
        PlaySound("SFX_BUST");
        _ = SetState("GFX_BUST", "Turning");
    }

    protected async Chain LoosenLion()
    {
        DisableObject("INT_LION_STATUE1");
        EnableObjects("INT_BUST2", "INT_LION_STATUE2");
        await WriteClue(5);
        await PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(.3f);
        await Think("CLUE_THINK");
        CutsceneEnd();
        ReactDone();
    }
}
