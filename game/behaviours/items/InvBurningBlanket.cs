namespace Lantern;

/// <summary>A piece of blanket that burns for a few seconds.</summary>
public sealed class InvBurningBlanket : TimedItemState
{
    public List<Sprite> InventoryTexturesNormal { get; set; } = [];
    public List<Sprite> InventoryTexturesBurning { get; set; } = [];
    public Texture2D? NormalCursorTexture { get; set; }
    public Texture2D? NormalCursorHightlightTexture { get; set; }
    public Texture2D? BurningCursorTexture { get; set; }
    public Texture2D? BurningCursorHightlightTexture { get; set; }
    public float BurningDuration { get; set; } = 5;
    public string ExtinguishedCustomEvent { get; set; } = "BLANKET_EXTINGUISHED";
    public bool Burning => IsOn;

    protected override string EndEvent => ExtinguishedCustomEvent;

    public void SetBurning() => Begin(BurningDuration);

    protected override void Dress()
    {
        if (Burning)
            Item.Dress(InventoryTexturesBurning, BurningCursorTexture, BurningCursorHightlightTexture);
        else
            Item.Dress(InventoryTexturesNormal, NormalCursorTexture, NormalCursorHightlightTexture);
    }
}
