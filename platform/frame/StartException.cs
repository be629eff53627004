namespace Lantern.Platform;

/// <summary>The game can't start as asked. The message is the one line that the user is shown.</summary>
public sealed class StartException(string message) : Exception(message);
