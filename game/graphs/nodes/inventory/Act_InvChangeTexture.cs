namespace Lantern.Graphs;

/// <summary>Another picture of an item that the player carries.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Change Texture")]
public sealed class Act_InvChangeTexture : GraphLogic
{
    public bool Out => true;

    public void In(string ItemId, int TextureIndex) => GameManager.Instance.Inventory.GetItemFromInventory(ItemId)?.SetInventoryTextureIndex(TextureIndex);
}
