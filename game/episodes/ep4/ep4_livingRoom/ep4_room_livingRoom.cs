namespace Lantern.Graphs;

public sealed class ep4_room_livingRoom() : Ep4CalmRoomGraph(summerSongWins: true);
