/*
 * Plays episode 8 from the road to the epilogue. The three sets each give a rubbing and a piece of
 * the mask, and the last stage needs the whole mask. The stages pass nothing to each other but
 * flags and items, and most ask for a flag before they repeat a scene. A restless player wanders
 * at random in between, so the forest and the stage are written to go on from wherever he has got
 * to.
 */
namespace Lantern.Tests;

/// <summary>The way behind the scenes, through the three sets and onto the stage.</summary>
public sealed partial class Ep8Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        FetchThePoster();
        House();
        Sea();
        Forest();
        Temple();
        PutOnTheMask();
        SayTheLastLine();
    }

    public void FetchThePoster()
    {
        AwaitScene("ep8_coldOpen2");
        // Arriving is not enough: the room must also be playing before he can walk. The scene is
        // awaited first, so that there is a room to find.
        Player.ReadUntil(() => World.Current.Find<Room>()!.CurrState == Room.RoomStates.PLAYING, "the road");
        WalkTo("TRG_THEATRE");
        Tap("int_theatre");
        AwaitScene("ep8_fogPath");
        WalkTo("TRG_FOGPATH_END");
        AwaitScene("ep8_hub1");
        WalkTo("TRG_HUB1_ARRIVAL");
        Visit("ep8_hub1");
        // Tapped until the flag for the theatre door is set, since the next line goes through that
        // door.
        TapUntil("INT_PLAYW_THEATRE", "ENABLE_THEATHRE_DOOR");
        Visit("ep8_theatre");
        TapUntilGone("INT_POSTER");
        Visit("ep8_hub2");
    }

    /// <summary>With two rubbings on the poster, until the playwright has opened the path.</summary>
    public void Forest()
    {
        if (!Player.Knows("VARAZA_SHADE_1_DONE"))
        {
            GoTo("ep8_dForest1");
            WalkTo("TRG_SHADOW_FOREST");
        }
        Player.ReadUntil(() => Player.Knows("VARAZA_SHADOW_1_SHOWN"), "the forest's doors");
        // Restlessness is null for a calm player, who skips the wandering.
        if (Player.Restlessness is { } random)
            Player.Fidget(random, 250);
        if (!Player.Knows("COPY_R_DONE"))
            RubTheBird();
        // He may have opened the path already while wandering, and then there is nothing left to
        // ask for.
        if (Player.Knows("CLEARING_PATH_OPEN"))
            return;
        BackToTheEntrance();
        // The first door leads to ep8_dForest2, where the playwright stands.
        TakeDoors("DOOR_S1");
        Talk("ACT_PLAYW_FOREST");
    }

    public void Temple()
    {
        if (!Player.Knows("VARAZA_SHADE_2_DONE"))
        {
            GoTo("ep8_clearing");
            WalkTo("TRG_SHADOW_CLEARING");
        }
        AwaitScene("ep8_f3Awakening");
        Player.AwaitControl();
        Visit("ep8_hforest");
        // The feather comes before the temple: without it the box at the top only puts him back on
        // the stairs.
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
        // Using the first piece on the third is enough; no step is needed for the second, and from
        // here on the item is INV_BROKENMASK.
        UseItem("INV_MASKPIECE1", "INV_MASKPIECE3");
        GoTo("ep8_theatre");
        // The mask is put on inside the theatre, because elsewhere the click leaves it in the
        // inventory.
        Click("INV_BROKENMASK");
        Tap("DOOR_THEATRE_THEATRESTAGE");
    }

    public void SayTheLastLine()
    {
        if (IsRestless)
        {
            // he answers at random, and after the right answer he may leave either way
            Player.AwaitControl(orRoom: "ep8_gameEnding1");
            // If the bad ending has already begun, there is no way back to tap.
            if (Player.IsIn("ep8_theatreStage"))
                Tap("INT_WAY_BACK");
        }
        else
        {
            Say("Shut your eyes, put out");
            Talk("ACT_RIREVEZER");
            Tap("MORROWGATE");
        }
        // Both ways through the branch above meet here, as the credits and the epilogue follow
        // either ending.
        AwaitScene("ep8_endingcredits");
        AwaitScene("ep8_epilogue");
    }

    /// <summary>On the stage, for the ending in which the story goes on.</summary>
    public void SayTheWrongLine()
    {
        Say("noticed a door");
        AwaitScene("ep8_gameEnding1");
    }

    void RubTheBird()
    {
        // The order of the doors counts from the entrance, so he must start there wherever he was.
        BackToTheEntrance();
        Tap("INT_MARK1", "INT_MARK2");
        TakeDoors("DOOR_S1", "DOOR_DFOREST2_FLAME", "DOOR_DFOREST3_BIRD", "DOOR_DFOREST2_BIRD", "DOOR_DFOREST3_EYE");
        Tap("INT_FOREST1_SYMBOL");
        // The first rubbing is done by now, so Rub lays the poster and waits for the flag without
        // using the jaw.
        Rub("CMB_FOREST1_SYMBOL", "COPY_R_DONE");
    }

    /// <summary>The robot would take the forest's doors for ordinary ones.</summary>
    void BackToTheEntrance()
    {
        Player.AwaitControl();
        // Picks the way out by where he stands: the water door in the second and third rooms, the
        // corner's own door if FROM_DOOR5 is known, and an ordinary walk from anywhere else.
        if (Player.IsIn("ep8_dForest2"))
            TakeDoors("DOOR_DFOREST2_WATER");
        else if (Player.IsIn("ep8_dForest3"))
            TakeDoors("DOOR_DFOREST3_WATER");
        else if (Player.Knows("FROM_DOOR5"))
            TakeDoors("DOOR_FOREST_CORNER");
        else
            GoTo("ep8_dForest1");
    }

    void TakeDoors(params string[] doors)
    {
        foreach (var door in doors)
        {
            Tap(door);
            // Without this wait the next door could be tapped before its room is ready.
            Player.AwaitControl();
        }
    }
}
