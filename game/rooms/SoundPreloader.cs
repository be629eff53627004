namespace Lantern.Rooms;

/// <summary>Has the sounds that a room's graphs name made while the room opens, so that none of them comes late. Songs are large: of several, none is guessed.</summary>
public sealed class SoundPreloader : Behaviour
{
    protected override void Start()
    {
        if (World.Current.Sound.IsHeard)
            this.WhenReady(Preload);
    }

    void Preload()
    {
        if (World.Current.Find<AudioCatalog>() is not { } catalog)
            return;
        NameReference[] uses = [.. World.Current.FindAll<GraphComponent>().SelectMany(NameReferences.Of)];
        string[] songs = [.. uses.Where(use => use.Kind == Named.Song).Select(use => use.Name).Distinct()];
        if (songs is [var only])
            GameManager.Instance.Audio.PrepareMusic(only);
        var named = uses.Where(use => use.Kind == Named.Sound).Select(use => use.Name);
        foreach (var clip in named.Prepend(Get<Room>()?.FloorMaterial).Distinct().SelectMany(id => catalog.GetSfx(id)?.Clips ?? []))
            clip.Prepare();
    }
}
