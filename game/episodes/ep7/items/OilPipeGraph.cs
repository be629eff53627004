namespace Lantern.Graphs;

/// <summary>What is used on the machinery's split pipe, which is then seen from close by.</summary>
public abstract class OilPipeGraph : Graph
{
    public float Pre_image_delay;
    public float Post_image_delay;

    protected async Chain ShowPipe([Names(Named.Here), Names(Named.Shown)] string picture, [Names(Named.Thought)] string phrase)
    {
        ShowInventory(false);
        EnableObject(picture);
        await Delay(Pre_image_delay);
        await Think(phrase);
        ShowInventory(false);
        await Delay(Post_image_delay);
        DisableObject(picture);
        ShowInventory(true);
    }
}
