namespace Lantern.Tests;

/// <summary>The way behind the scenes, through the three sets and onto the stage.</summary>
public sealed partial class Ep8Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        FetchThePoster();
        //HOUSESEA
        Forest();
        Temple();
        PutOnTheMask();
        SayTheLastLine();
    }

    public void FetchThePoster()
    {
        AwaitScene("ep8_coldOpen2");
        Player.ReadUntil(() => World.Current.Find<Room>()!.CurrState == Room.RoomStates.PLAYING, "the road");
        WalkTo("TRG_THEATRE");
        Tap("int_theatre");
        AwaitScene("ep8_fogPath");
        WalkTo("TRG_FOGPATH_END");
        AwaitScene("ep8_hub1");
        WalkTo("TRG_HUB1_ARRIVAL");
        Visit("ep8_hub1");
        TapUntil("INT_PLAYW_THEATRE", "ENABLE_THEATHRE_DOOR");
        Visit("ep8_theatre");
        TapUntilGone("INT_POSTER");
        Visit("ep8_hub2");
    }

    /// <summary>With two rubbings on the poster, until the playwright has let him into the clearing.</summary>
    public void Forest()
    {
        GoTo("ep8_dForest1");
        WalkTo("TRG_SHADOW_FOREST");
        AwaitScene("ep8_f3Beach");
        Player.Arrive("ep8_dForest1");
        Tap("INT_MARK1", "INT_MARK2");
        TakeDoors("DOOR_S1", "DOOR_DFOREST2_FLAME", "DOOR_DFOREST3_BIRD", "DOOR_DFOREST2_BIRD", "DOOR_DFOREST3_EYE");
        Tap("INT_FOREST1_SYMBOL");
        UseItem("INV_POSTER", "CMB_FOREST1_SYMBOL", () => Player.Sees("CMB_FOREST1_SYMBOL_2"));
        UseItem("INV_JAW", "CMB_FOREST1_SYMBOL_2", "COPY_R_DONE");
        TakeDoors("DOOR_FOREST_CORNER", "DOOR_S1");
        Talk("ACT_PLAYW_FOREST");
        TakeDoors("DOOR_DFOREST2_CLEARING");
    }

    public void Temple()
    {
        WalkTo("TRG_SHADOW_CLEARING");
        AwaitScene("ep8_f3Awakening");
        Player.AwaitControl();
        Visit("ep8_hforest");
        TapUntilGone("INT_FEATHER");
        Visit("ep8_temple");
        GoTo("ep8_templeTop");
        Tap("DOOR_TEMPLETOP_BOX");
        AwaitScene("ep8_f3Hospital");
        Player.AwaitControl();
    }

    public void PutOnTheMask()
    {
        Visit("ep8_hub2");
        TapUntilGone("INT_MASKPIECE1", "INT_MASKPIECE2", "INT_MASKPIECE3");
        UseItem("INV_MASKPIECE1", "INV_MASKPIECE3");
        GoTo("ep8_theatre");
        Click("INV_BROKENMASK");
        Tap("DOOR_THEATRE_THEATRESTAGE");
    }

    public void SayTheLastLine()
    {
        if (IsRestless)
        {
            // he answers at random, and after the right answer he may leave either way
            Player.AwaitControl(orRoom: "ep8_gameEnding1");
            if (Player.IsIn("ep8_theatreStage"))
                Tap("INT_WAY_BACK");
        }
        else
        {
            Say("Shut your eyes, put out");
            Talk("ACT_RIREVEZER");
            Tap("MORROWGATE");
        }
        AwaitScene("ep8_endingcredits");
        AwaitScene("ep8_epilogue");
    }

    void TakeDoors(params string[] doors)
    {
        foreach (var door in doors)
        {
            Tap(door);
            Player.AwaitControl();
        }
    }
}
