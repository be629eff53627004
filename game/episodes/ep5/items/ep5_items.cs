namespace Lantern.Rooms;

/// <summary>What can be carried in episode 5.</summary>
public sealed partial class ep5_items : ItemCatalogue
{
    protected override GraphComponent[] LensGraphs => [new ep5_inv_lens_Component()];

    protected override void Build()
    {
        AddAsylumItems();
        AddCityItems();
        AddCyphers();
        Item("INV_MATCHES", Items.Matches(), new ep5_inv_matches_Component());

        var (cold, burning) = (Ep5Items.PieceOfBlanket(), Ep5Items.PieceOfBlanket(1));
        Item("INV_PIECEOFBLANKET", cold, new ep5_inv_pieceOfBlanket_Component())
            .With(
                new InvBurningBlanket
                {
                    InventoryTexturesNormal = [new(cold)],
                    InventoryTexturesBurning = [new(burning)],
                    NormalCursorTexture = Cursor(cold),
                    NormalCursorHightlightTexture = Cursor(cold, lit: true),
                    BurningCursorTexture = Cursor(burning),
                    BurningCursorHightlightTexture = Cursor(burning, lit: true),
                }
            );
    }
}
