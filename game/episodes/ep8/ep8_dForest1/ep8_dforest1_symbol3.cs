namespace Lantern.Graphs;

public sealed class ep8_dforest1_symbol3 : CloseLookGraph
{
    public required SceneObject Image;

    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public float Pre_delay;
    public float Post_delay;

    public ep8_dforest1_symbol3() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await LookAt(Image, 1);
        await Delay(Pre_delay);
        await Think(InspectInventorySentence);
        await Delay(Post_delay);
        await LookAway(Image, 1);
    }
}
