using Lantern;
using Lantern.Platform;
using Lantern.Rooms;
using Lantern.Words;
using Stop = RouteWindow.Stop;

/// <summary>The ways through the game that are measured.</summary>
static class Routes
{
    static readonly string[] house = ["ep1_hall", "ep1_livingRoom", "ep1_kitchen", "ep1_backyard", "ep1_baseFloorCorridor", "ep1_servantsRoom", "ep1_bedroom"];

    /// <summary>As a new player goes, but that the puzzles are passed over. The last stay is long enough for one song to follow another.</summary>
    public static IEnumerable<Stop> IntoTheHouse =>
        [
            new(() => { }, 9),
            new(() => World.Current.Find<Lantern.SeasonSelector>()!.Season1_Click(), 6),
            new(() => World.Current.Find<MainMenu>()!.Continue_Click(), 10),
            Stop.In("ep1_opening", 56),
            Stop.In("ep1_varazaHouse"),
            Stop.In("ep1_trainStation"),
            Stop.In("ep1_entrance"),
            Stop.In("ep1_frontDoor"),
            .. house.Select(room => Stop.In(room)),
            Stop.In("ep1_hall", 150),
        ];

    public static IEnumerable<string> Episodes => GameBootstrap.OfferedEpisodes.Where(episode => episode != "general").Order();

    /// <param name="names">Rooms of one episode, or the episode.</param>
    public static string[] RoomsOf(string[] names) => [.. names.SelectMany(name => AllRooms.Names.Where(room => room == name || EpisodeId.Of(room) == name))];
}
