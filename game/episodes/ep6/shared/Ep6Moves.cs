/*
 * Supplies extra moves for the doctor, built anew at each read. The two moves of AtCages share one
 * raised pose, so LowersHand starts exactly where ReachesUp ends; Gifts pairs each giving move
 * with a function that draws the scaled-down item.
 */
namespace Lantern.Rooms;

/// <summary>What the doctor does only in this episode.</summary>
static class Ep6Moves
{
    static readonly Pose overhead = Pose.Idle with { Nod = -12, NearHand = new(42, 130), Rise = 6 };

    public static Move[] AtCages => [new("ReachesUp", .4f, Pose.Idle, overhead), new("LowersHand", .5f, overhead, Pose.Idle) { Then = "Idle" }];

    public static Move[] Gifts =>
        [
            StandardMoves.Gives("GivesMarine", () => Ep6ManorItems.TinSoldier().Sized(.5f)),
            StandardMoves.Gives("GivesBell", () => Ep6Quay.ShipsBell().Sized(.6f)),
            StandardMoves.Gives("GivesTelescope", () => Ep6TownItems.Telescope().Sized(.6f)),
            StandardMoves.Gives("GivesNecklace", () => Ep6TownItems.Necklace().Sized(.6f)),
        ];
}
