namespace Lantern.Graphs;

/// <summary>Behind the lady hangs the key of the attic.</summary>
public sealed class ep6_hall_portrait_react : LetterClueGraph
{
    public SceneObject? LookAt;

    public ep6_hall_portrait_react() => OnReact(Lift);

    async Chain Lift()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("PLH_PORTRAIT_CLUE");
        await PlayCharacterAnimation("", PickPing);
        await SetAnimatorState("GFX_PORTRAIT", "GivesKey");
        await Delay(.25f);
        InventoryAddItem("INV_ATTICKEY");
        DisableObject(Self);
        await Think("CLUE_ADDED_PORTRAIT");
        await WriteClue(3);
        _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(.2f);
        DisableObject("GFX_PORTRAIT");
        EnableObject("INT_PORTRAIT3");
        CutsceneEnd();
        ReactDone();
    }
}
