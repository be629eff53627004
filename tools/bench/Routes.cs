using Lantern;
using Lantern.Platform;
using Lantern.Rooms;
using Lantern.Words;
using Stop = RouteWindow.Stop;

/// <summary>The ways through the game that are measured.</summary>
static class Routes
{
    static readonly string[] house = ["ep1_hall", "ep1_livingRoom", "ep1_kitchen", "ep1_backyard", "ep1_baseFloorCorridor", "ep1_servantsRoom", "ep1_bedroom"];

    /// <summary>Each episode's largest rooms.</summary>
    static readonly string[] heaviest =
    [
        "ep0_stage",
        "ep1_entrance ep1_livingRoom",
        "ep2_frontYard ep2_patientsCorridor",
        "ep3_marketStreet ep3_fogCrows",
        "ep4_summerRoom ep4_backyard",
        "ep5_recreationWard ep5_darkStreet",
        "ep6_library ep6_port",
        "ep7_graveyard ep7_veil",
        "ep8_hub2 ep8_beach",
        "ms1_startoptions",
        "ms2_startoptions",
        "ms3_startoptions",
        "ms4_startoptions",
    ];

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

    /// <summary>Every episode is begun and left again, twice over: what the second round needs more has stayed behind.</summary>
    public static IEnumerable<Stop> ThroughAllEpisodes => [new(() => { }, 9), .. heaviest.Concat(heaviest).SelectMany(rooms => Through(rooms.Split(' ')))];

    public static IEnumerable<string> Episodes => GameBootstrap.OfferedEpisodes.Where(episode => episode != "general").Order();

    /// <param name="names">Rooms of one episode, or the episode.</param>
    public static string[] RoomsOf(string[] names) => [.. names.SelectMany(name => AllRooms.Names.Where(room => room == name || EpisodeId.Of(room) == name))];

    static IEnumerable<Stop> Through(string[] rooms) =>
        rooms.Select(room => Stop.In(room)).Prepend(new(() => GameManager.Instance.SwitchEpisodeAndNewGame(EpisodeId.Of(rooms[0]), true), 3));
}
