namespace Lantern.Graphs;

/// <summary>Behind the safe a machine keeps something breathing, until its mask is taken.</summary>
public sealed class ep5_room_hideout : Ep5RoomGraph
{
    static bool MachineStopped => FlagStringCheck("_SCN_MACHINE_STATE", "stopped");

    protected override Chain BringIn() => BringInWithLamp();

    protected override async Chain Arrange()
    {
        if (FlagBoolCheck("MASK_TAKEN"))
        {
            DisableObjects("INT_THING", "SCN_THING");
            EnableObject("INT_THING_BODY");
        }
        if (MachineStopped)
            DisableObjects("PRAYING_WOMAN", "PrayingWomanObstacle");
    }

    protected override async Chain Start()
    {
        EnableNearInteraction(true);
        if (FlagFirstTime("HIDEOUT_SECRET_SEQUENCE", true, ""))
        {
            await Nested<ep5_hideout_secret_sequence>().In();
            StatBoolSet("SECRET_01", true);
        }
        if (FlagBoolCheck("MASK_TAKEN") && !FlagBoolCheck("MASK_TAKEN_CTS"))
        {
            FlagBoolSet("MASK_TAKEN_CTS", true);
            await Nested<ep5_hideout_mask_cts>().In();
        }
        else
        {
            PlaySong("SILENCE", false);
            if (!MachineStopped)
                PlaySound("FX_MACHINE_RUNNING", loop: true);
        }
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        EnableNearInteraction(false);
        return ExitStopping(.5f, "AMB_FEAR_PRAYING_WOMAN", "FX_MACHINE_RUNNING");
    }
}
