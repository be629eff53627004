namespace Lantern.Art;

/// <summary>What stands in the storage room.</summary>
public static class Ep1Lumber
{
    /// <summary>Eleven boxes, of which the sheet hides most.</summary>
    public static Cut SheetedBoxes() =>
        new Cut()
            .Put(Boxes(3, 2), -90)
            .Put(Boxes(2, 5), 80)
            .Pale.Shape("-180,70 -166,250 -110,256 -104,330 10,334 18,250 90,246 96,180 168,176 186,30 ~140,44 ~90,84 ~30,70 ~-40,124 ~-110,96")
            .Shade.Taper(3, 18, "-104,256 ~-112,180 -110,98")
            .Taper(3, 20, "16,250 ~8,160 24,74")
            .Taper(3, 14, "96,180 ~108,120 124,56");

    /// <summary>Furniture stacked as it came, for a silhouette.</summary>
    public static Cut Heap(int kind) =>
        (
            kind switch
            {
                0 => Wardrobe().Put(RockingHorse(), 0, 450).Put(Table(300, 170), 270).Put(Chair(), 230, 500, turn: 172).Put(Globe(), 360, 180, .8f),
                1 => Clock().Put(CoatStand(coat: false), -130, 0, 1.4f, 6).Put(Trunk(), 170).Put(Chair(), 170, 140, turn: -8).Put(DeerHead(), 170, 500),
                _ => Table(420, 190).Put(Table(300, 150), 10, 200).Put(Chair(), -50, 360, turn: 5).Put(Candelabra(), 110, 360, 1.3f).Put(Urn(), 290),
            }
        ).Silhouette();
}
