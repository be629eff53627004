namespace Lantern;

/// <summary>A teapot that steams while it is hot.</summary>
public sealed class Ep6InvHotTeapot : TimedItemState
{
    public List<Sprite> InventoryTexturesNormal { get; set; } = [];
    public List<Sprite> InventoryTexturesHot { get; set; } = [];
    public Texture2D? NormalCursorTexture { get; set; }
    public Texture2D? NormalCursorHightlightTexture { get; set; }
    public Texture2D? HotCursorTexture { get; set; }
    public Texture2D? HotCursorHightlightTexture { get; set; }
    public float HotDuration { get; set; } = 15;
    public string FrozenCustomEvent { get; set; } = "HOTTEAPOT_EXTINGUISHED";

    /// <summary>How long each picture of the steam is seen.</summary>
    public float hotTeapotFrameTime { get; set; } = .16f;
    public bool Hot => IsOn;

    protected override string EndEvent => FrozenCustomEvent;

    public void SetHot() => Begin(HotDuration);

    protected override void Update()
    {
        base.Update();
        if (!Hot || Item.InventoryTextures is [])
            return;
        // the steam runs backwards, with the time that is left
        var HotIndex = (int)(TimeLeft / hotTeapotFrameTime % Item.InventoryTextures.Count);
        if (HotIndex != Item.InventoryTextureIndex)
            Item.SetInventoryTextureIndex(HotIndex);
    }

    protected override void Dress()
    {
        if (Hot)
            Item.Dress(InventoryTexturesHot, HotCursorTexture, HotCursorHightlightTexture);
        else
            Item.Dress(InventoryTexturesNormal, NormalCursorTexture, NormalCursorHightlightTexture);
        Item.SetInventoryTextureIndex(0);
    }
}
