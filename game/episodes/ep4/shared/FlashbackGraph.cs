namespace Lantern.Graphs;

/// <summary>A picture of the past between two flashes. The fades stay white until the graph makes them black again.</summary>
public abstract class FlashbackGraph : Graph
{
    protected const float Flash = .25f;

    /// <summary>Ends with the view white and the picture behind it.</summary>
    protected async Chain FlashInto([Names(Named.Here), Names(Named.Shown)] string picture)
    {
        PlaySound("FX_REMEMBER_IN");
        FadeColor(Color.White);
        await FadeOut(Flash);
        EnableObject(picture);
        ShowInventory(false);
    }

    /// <summary>Shows the picture for a while. Ends with the view white and the room behind it.</summary>
    protected async Chain DwellOn([Names(Named.Here)] string picture)
    {
        await FadeIn(Flash);
        await Delay(2);
        await FadeOut(Flash);
        ShowInventory(true);
        DisableObject(picture);
    }
}
