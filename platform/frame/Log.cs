namespace Lantern.Platform;

public enum LogLevel
{
    Information,
    Warning,
    Error,
}

/// <summary>The log. Hosts and tests subscribe to it.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static void Information(string message) => Written?.Invoke(LogLevel.Information, message);

    public static void Warning(string message) => Written?.Invoke(LogLevel.Warning, message);

    public static void Error(string message) => Written?.Invoke(LogLevel.Error, message);

    /// <summary>The text names the place, with its method and line.</summary>
    public static void Exception(object where, Exception exception) => Error($"{where}: {exception}");
}
