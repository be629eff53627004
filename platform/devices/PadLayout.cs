namespace Lantern.Platform;

/// <summary>Which buttons and sticks make up what the game asks for by name.</summary>
public sealed record PadLayout(IReadOnlyDictionary<string, PadButton[]> Actions, IReadOnlyDictionary<string, PadAxis> Axes);
