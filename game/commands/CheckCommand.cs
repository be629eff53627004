using Lantern.Rooms;

namespace Lantern.Commands;

/// <summary>Prints what is wrong in the plans, graphs and words of the whole game, or of one episode.</summary>
static class CheckCommand
{
    /// <returns>The exit code.</returns>
    public static int Run(string? episode)
    {
        var game = Game(episode);
        string[] complaints = [.. RoomCheck.Complaints(game), .. TextCheck.Complaints(game)];
        foreach (var complaint in complaints)
            Console.WriteLine(complaint);
        if (episode != null && !game.Offered.Contains(episode))
            TellWhatWasSkipped(game, episode);
        return complaints.Length == 0 ? 0 : 1;
    }

    /// <summary>Prints what no check can judge, for authors to read.</summary>
    public static int TellIdeas(string? episode)
    {
        foreach (var line in IdeaList.Of(Game(episode)))
            Console.WriteLine(line);
        return 0;
    }

    static CheckedGame Game(string? episode)
    {
        var game = new CheckedGame(AllRooms.Make(episode));
        return game.Rooms.Count > 0 ? game : throw new StartException($"There is no episode {episode}.");
    }

    static void TellWhatWasSkipped(CheckedGame game, string episode)
    {
        if (!game.HasFlagsChecked(episode))
            Console.WriteLine("Skipped while scenes are unwritten: whether every flag that a graph asks for is set somewhere");
        foreach (var lack in WholenessCheck.Complaints(game, episode))
            Console.WriteLine($"Skipped until {episode} is offered: {lack}");
    }
}
