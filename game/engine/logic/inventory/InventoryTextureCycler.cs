namespace Lantern;

/// <summary>Shows the pictures of its item one after another.</summary>
public sealed class InventoryTextureCycler : Behaviour
{
    public float TimePerFrame { get; set; } = .1f;

    InventoryItem? invItem;
    int currFrame;
    float timeLeft;

    protected override void OnCreate()
    {
        invItem = Get<InventoryItem>();
        timeLeft = TimePerFrame;
    }

    protected override void Update()
    {
        timeLeft -= World.Current.Step;
        if (timeLeft > 0 || invItem is not { InventoryTextures.Count: > 0 } item)
            return;
        currFrame = (currFrame + 1) % item.InventoryTextures.Count;
        item.SetInventoryTextureIndex(currFrame);
        timeLeft = TimePerFrame;
    }
}
