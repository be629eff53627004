namespace Lantern.Rooms;

/// <summary>A den behind the trees, where the playwright writes.</summary>
public sealed class ep8_hforest : ForestRoom
{
    protected override void Build()
    {
        PaintForest(1920, 110);
        LeftEdge.LeadsTo<ep8_clearing>();
        At(700, 690, RockingHorse()).Hotspot("INT_DEN_HORSE");
        At(1500, 680, Books(9)).Hotspot("INT_DEN_COPYBOOKS");
        At(1100, 700, Table(260, 110)).On(0, Ep8Items.Quill().Sized(1.6f), "INT_FEATHER").PickUp("INV_FEATHER", "FEATHER_TAKEN");
        Runs(new ep8_room_hforest_Component { SpawnPoints = Spawns });
    }
}
