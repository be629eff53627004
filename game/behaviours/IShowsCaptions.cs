namespace Lantern;

/// <summary>Shows captions that are not those of a sound's id, and names them for the check.</summary>
public interface IShowsCaptions
{
    IEnumerable<string> Captions { get; }
}
