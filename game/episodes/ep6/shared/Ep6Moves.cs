namespace Lantern.Rooms;

/// <summary>What the doctor gives away in this episode.</summary>
static class Ep6Moves
{
    public static Move[] Gifts =>
        [
            StandardMoves.Gives("GivesMarine", () => Ep6ManorItems.TinSoldier().Sized(.5f)),
            StandardMoves.Gives("GivesBell", () => Ep6Quay.ShipsBell().Sized(.6f)),
            StandardMoves.Gives("GivesTelescope", () => Ep6TownItems.Telescope().Sized(.6f)),
            StandardMoves.Gives("GivesNecklace", () => Ep6TownItems.Necklace().Sized(.6f)),
        ];
}
