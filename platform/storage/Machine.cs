using System.Runtime.InteropServices;

namespace Lantern.Platform;

/// <summary>What the game runs on, and where things are kept there.</summary>
public sealed partial class Machine
{
    public enum Platforms
    {
        Desktop,
        Phone,
        Web,
        PS4,
        Switch,
        XboxOne,
        Editor,
    }

    /// <summary>Held here: a registration that is collected stops listening.</summary>
    static PosixSignalRegistration[] signals = [];

    /// <param name="folder">The player's own folder. Without one, nothing outlasts the run.</param>
    public Machine(string? folder = null)
    {
        Files = new(folder);
        Preferences = new(Files);
    }

    /// <summary>The one on which the game is really played.</summary>
    /// <param name="game">A folder among the player's data, or a whole path.</param>
    public static Machine OfPlayer(string game)
    {
        var machine = new Machine(Path.IsPathRooted(game) ? game : Path.Combine(DataFolder(), game));
        machine.Files.WarmUp();
        // a logout or a closed terminal ends the process without ProcessExit
        PosixSignal[] endings = [PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT];
        signals = [.. signals, .. endings.Select(signal => PosixSignalRegistration.Create(signal, _ => machine.Files.Finish()))];
        return machine;
    }

    /// <summary>It may not be there yet. Where it can't be made, the first text that is refused says so.</summary>
    static string DataFolder() =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } folder
            ? folder
            : AppContext.BaseDirectory;

    public Platforms Platform { get; init; }
    public bool IsEditor => Platform == Platforms.Editor;
    public UserFiles Files { get; }
    public Preferences Preferences { get; }

    public IGameService GameService { get; init; } = new NoGameService();

    public ICloudStore CloudStore { get; init; } = new NoCloudStore();

    /// <summary>The game's own folder, into which players put their translations.</summary>
    public string GameFolder { get; init; } = AppContext.BaseDirectory;

    /// <summary>As the machine calls it: "en_GB.UTF-8", "de-DE", "Polish".</summary>
    public string SystemLanguage { get; init; } = AskLanguage();

    /// <summary>The host closes the game after this frame.</summary>
    public bool HasQuit { get; private set; }

    public void Quit() => HasQuit = true;

    /// <summary>Calls a function of the web page that the game runs in. Elsewhere there is none.</summary>
    public void CallHostPage(string function, params ReadOnlySpan<string> arguments) { }
}
