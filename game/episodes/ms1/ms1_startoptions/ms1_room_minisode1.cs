namespace Lantern.Graphs;

/// <summary>A tap drips in the dark; then the morgue comes up slowly.</summary>
public sealed class ms1_room_minisode1 : Graph
{
    public required List<SceneObject> Spawpoints;

    public ms1_room_minisode1() => OnRoom(() => AwakeWith(Spawpoints!, "cooper", "Cooper"), Start, ExitAtOnce);

    async Chain Start()
    {
        await FadeOut(0);
        CutsceneStart();
        PlaySound("FX_AMBIENT_WATERDROP", loop: true);
        await Delay(3);
        PlaySong("MINISODE1_MUSIC", loop: true);
        await FadeIn(3);
        CutsceneEnd();
        RoomStartDone();
    }
}
