/*
 * Adds nothing but the id AMB_CLIFFHOUSE to what Ep6TownRoomGraph does.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_cliffHouseExt() : Ep6TownRoomGraph("AMB_CLIFFHOUSE");
