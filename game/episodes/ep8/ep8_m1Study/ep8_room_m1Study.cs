/*
 * Plays the study without a player spawn: after the inherited Dawn and Brood, the sound and
 * picture fade out and the basement is loaded.
 */
namespace Lantern.Graphs;

public sealed class ep8_room_m1Study : ZavavirMemoryGraph
{
    public ep8_room_m1Study() => OnRoom(Awake, Play, ExitAtOnce);

    async Chain Awake()
    {
        FadeColor(Color.White);
        RoomAwakeDone();
    }

    async Chain Play()
    {
        await Dawn();
        await Brood();
        await Delay(2);
        PlaySound("SFX_SWOOSH_2");
        StopSound("AMB_ZAVAVIRS", 2);
        await FadeOut(3);
        CutsceneEnd();
        LoadRoom("ep8_basement", false);
    }
}
