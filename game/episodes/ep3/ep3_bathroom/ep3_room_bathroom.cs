namespace Lantern.Graphs;

/// <summary>The bathroom; the record that was playing when he left plays when he comes back.</summary>
public sealed class ep3_room_bathroom : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_bathroom() => OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, Exit, GiveDebugItems);

    async Chain Start()
    {
        StopSong(0.5f);
        if (FlagBoolCheck("SOUND_LAUGH"))
            PlaySound("FX_GRAM_LOOP1", loop: true);
        else if (FlagBoolCheck("SOUND_CRY"))
            PlaySound("FX_GRAM_LOOP2", loop: true);
        else
            DisableObject("gfx_Record_Plays");
        RoomStartDone();
    }

    static Chain Exit() => ExitStopping(0, "FX_GRAM_LOOP1", "FX_GRAM_LOOP2");
}
