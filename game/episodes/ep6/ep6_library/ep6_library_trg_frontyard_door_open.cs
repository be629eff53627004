namespace Lantern.Graphs;

/// <summary>Somebody lets himself in at the front door.</summary>
public sealed class ep6_library_trg_frontyard_door_open : Graph
{
    public AudioClip? Door_Open;

    public ep6_library_trg_frontyard_door_open() => OnTriggerOnce(Listen);

    async Chain Listen()
    {
        var errand = Errand;
        CutsceneStart();
        LogicClearPendants();
        var door = PlaySoundToEnd("", clip: Door_Open);
        await Delay(.4f);
        AbortMovement();
        await door;
        await Think("FRONTYARD_DOOR_OPENS");
        PlaySong("PLAYLIST_MANSION_2", false);
        CutsceneEnd();
        GoOnTo(errand);
    }
}
