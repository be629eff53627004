namespace Lantern.Graphs;

/// <summary>Shows a thing from close by, with the bar out of the way, while he thinks about it.</summary>
public abstract class NearViewGraph : Graph
{
    public float Pre_image_delay;
    public float Post_image_delay;

    protected async Chain ShowNear([Names(Named.Here), Names(Named.Shown)] ObjectRef picture, [Names(Named.Thought)] string phrase)
    {
        ShowInventory(false);
        HoldUp(picture);
        await Delay(Pre_image_delay);
        await Think(phrase);
        ShowInventory(false);
        await PutAway(picture, after: Post_image_delay);
        ShowInventory(true);
    }
}
