namespace Lantern.Tests;

/// <summary>What a tap can change without taking control: flags, the bag, what is shown, what can be touched, what is heard.</summary>
static class Traces
{
    /// <summary>Equal as long as nothing of it has changed.</summary>
    public static int Fingerprint()
    {
        var (hash, game, world) = (new HashCode(), GameManager.Instance, World.Current);
        // a flag that is set is a new object, whatever its value
        foreach (var flag in game.Flags.Flags.Values)
            hash.Add(flag);
        foreach (var slot in game.Inventory.ItemsInInvetory)
            hash.Add(slot?.item);
        foreach (var text in world.FindAll<FloatingText>())
            hash.Add(text.Visible ? text.Text : "");
        foreach (var thing in world.FindAll<ObjectDeactivable>())
            hash.Add(thing.ObjectEnabled);
        foreach (var source in world.FindAll<AudioSource>())
            hash.Add(source.IsPlaying ? source.Clip : null);
        return hash.ToHashCode();
    }
}
