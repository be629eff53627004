namespace Lantern.Graphs;

public sealed class ep8_forest_mark : CloseLookGraph
{
    public required SceneObject Mark_Firstperson;

    public ep8_forest_mark() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await LookAt(Mark_Firstperson, .5f);
        await WaitForClick();
        // the tap has given control back
        CutsceneStart();
        await LookAway(Mark_Firstperson, .5f);
    }
}
