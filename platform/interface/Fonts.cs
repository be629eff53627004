using Lantern.Letters;

namespace Lantern.Platform;

/// <summary>The faces of the game, each cut when the first text is set in it.</summary>
public static class Fonts
{
    public static Font Book { get; } = new(Faces.Book);

    /// <summary>For readers with dyslexia. Texts ask for half the size in it.</summary>
    public static Font Plain { get; } = new(Faces.Plain, 2);

    /// <summary>For titles.</summary>
    public static Font Paper { get; } = new(Faces.Paper);
}
