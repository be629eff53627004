/*
 * Plays the guard's dialogue, standing or seated, as FLAG_STARING_PATIENT_JAILED decides.
 * HALLGUARD_DIALOG is set first; the hall's Start reads it to bring in the music on later visits.
 */
namespace Lantern.Graphs;

public sealed class ep5_hall_hallguard_actor : Graph
{
    public ep5_hall_hallguard_actor() => OnActor(Talk);

    async Chain Talk()
    {
        CutsceneStart();
        FlagBoolSet("HALLGUARD_DIALOG", true);
        if (FlagBoolCheck("FLAG_STARING_PATIENT_JAILED"))
            await PlayDialog("ep5_hallguard_standing");
        else
        {
            await PlayDialog("ep5_Hallguard");
            PlaySong("GAMEPLAY_1", loop: false);
        }
        CutsceneEnd();
        DialogActorDone();
    }
}
