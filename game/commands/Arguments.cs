using System.Globalization;
using Lantern.Rooms;

namespace Lantern.Commands;

/// <summary>Each returns a word of the command line, or ends the run with one line about it.</summary>
static class Arguments
{
    /// <returns>The name as the scene spells it.</returns>
    public static string Room(string name) =>
        AllRooms.Names.FirstOrDefault(room => room.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new StartException($"No room is named \"{name}\".");

    public static float Seconds(string[] given) =>
        given is not [var text, ..] ? 3
        : float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds) && float.IsFinite(seconds) ? seconds
        : throw new StartException($"\"{text}\" is no number of seconds.");

    public static string Folder(string path) => Directory.Exists(path) ? path : throw new StartException($"There is no folder {path}.");

    public static string NewFolder(string path) => path is "" or ['-', ..] ? throw new StartException($"\"{path}\" is no folder.") : path;

    public static string NewFile(string path)
    {
        if (path is "" or ['-', ..])
            throw new StartException($"\"{path}\" is no file.");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return path;
    }
}
