namespace Lantern;

// What the player has done since the episode was last saved.
public sealed partial class SavegameManager
{
    /// <summary>Ends of flags that tell only what he has read or looked at.</summary>
    static readonly string[] glances = ["_THOUGHT", "_REACT"];

    /// <summary>As the episode was when he could first do something; none before that.</summary>
    string? untouched;

    public bool HasUnsavedDeeds => untouched != null && untouched != Deeds();

    /// <summary>It is the player's turn: what has changed until now was the room's doing.</summary>
    public void NoteTurn() => untouched ??= Deeds();

    static string Deeds() =>
        SaveJson.Write(writer =>
        {
            serializeInventory(writer);
            writer.WriteEntries("flags", Flags.Where(flag => !Array.Exists(glances, flag.Key.EndsWith)));
        });
}
