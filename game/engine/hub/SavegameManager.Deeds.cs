namespace Lantern;

// What the player has done since the episode was last saved.
public sealed partial class SavegameManager
{
    /// <summary>Ends of the engine's own flags that tell only what he has read or looked at, and which picture an item shows.</summary>
    static readonly string[] trifles = ["_THOUGHT", "_REACT", "_INDEX"];

    /// <summary>As the episode was when he could first do something; none before that.</summary>
    string? untouched;

    public bool HasUnsavedDeeds => untouched != null && untouched != Deeds();

    /// <summary>It is the player's turn: what has changed until now was the room's doing.</summary>
    public void NoteTurn() => untouched ??= Deeds();

    static string Deeds() =>
        SaveJson.Write(writer =>
        {
            serializeInventory(writer);
            writer.WriteEntries("flags", Flags.Where(static flag => !IsTrifle(flag.Key)));
        });

    static bool IsTrifle(string flag) => flag.StartsWith('_') && Array.Exists(trifles, end => flag.EndsWith(end, StringComparison.Ordinal));
}
