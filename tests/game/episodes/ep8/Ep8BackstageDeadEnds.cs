/*
 * Checks places in episode 8's theatre, forest and endings where a player could get stuck or lose
 * something. Each row of the table gives a title, a room to start in, a space-separated list of
 * items and flags to start with, and a deed for the robot. A deed passes if the robot gets through
 * its steps and the assertions hold. Longer deeds borrow stages from Ep8Walkthrough, while the
 * short ones share TakeDoors, ComeThrough, End and ClickTwiceAtLeftEdge.
 */
namespace Lantern.Tests;

public sealed class Ep8BackstageDeadEnds : DeadEndTests
{
    /// <summary>
    /// Two of the three memories are done, which puts two pieces of the mask in the hub. There is
    /// no space at the end, so a row that adds a flag must begin it with one, or the two names run
    /// together.
    /// </summary>
    const string Pieces = "ZAVAVIR_SHADOW3_DONE RORO_SHADOW3_DONE";
    /// <summary>
    /// Poster, jaw and two rubbings; COPY_R_DONE is left out on purpose, since the forest rows turn
    /// on the third.
    /// </summary>
    const string Rubbing = "INV_POSTER INV_JAW COPY_L_DONE COPY_C_DONE";

    protected override DeadEnd[] Table =>
        [
            new("The opening leads on to the first yard", "ep8_startoptions", "", player => new Ep8Walkthrough(player).FetchThePoster()),
            new("The recap leads to the opening, and not round again", "ep8_previously", "", player => ComeThrough(player, "ep8_opening", "ep8_introduction")),
            new("The rehearsal leads to the house", "ep8_betaStart", "", player => player.Arrive("ep8_frontyard")),
            new("A piece of the mask that was left lying is still there", "ep8_hub2", Pieces, LeaveAPiece),
            new("The mask comes off again outside the theatre", "ep8_hub2", "INV_BROKENMASK", TryTheMask),
            new("The forest is not struck while a rubbing is missing", "ep8_dForest2", Rubbing, AskTooEarly),
            new("A wrong door begins the order anew", "ep8_dForest1", "VARAZA_SHADE_1_DONE", TakeAWrongDoor),
            new("The stone's corner lets him out, and does not catch him again", "ep8_dForest1", "VARAZA_SHADE_1_DONE", LeaveTheCorner),
            new("The forest leads through both memories to the last piece", "ep8_dForest1", Rubbing, GoThroughTheForest),
            new("Without the feather he can go back for it", "ep8_templeTop", "", ComeEmptyHanded),
            new("The mask leads to the stage, and the line to the morning", "ep8_hub2", Pieces + " VARAZA_SHADOW3_DONE", EndWell),
            new("A wrong answer brings the curtain down", "ep8_theatreStage", "", player => End(player, "let the water in")),
            new("No way off the stage can be taken while the curtain falls", "ep8_theatreStage", "", TapThroughTheCurtain),
            new("Two clicks at the edge of the last stage end nothing", "ep8_theatreStage", "", StayOnStage),
            new("Two clicks at the end of the beach lead through the mirror", "ep8_beach", "", LeaveBeach),
            new("After one ending the saved game leads to the other", "ep8_theatre", "INV_BROKENMASK", ChooseAgain),
            new("Nobody waits for the playbill once the thorns are up", "ep8_dForest2", "CLEARING_PATH_OPEN", player =>
                Assert.False(player.Sees("CMB_PLAYW_FOREST"))
            ),
            new("Nothing of the guide is left after the last memory", "ep8_hub2", "VARAZA_SHADOW3_DONE VARAZA_SHADOW3_DONE_FIRST_TIMESHUB2", player =>
                Assert.False(player.Sees("CMB_PLAYW_GUIDE"))
            ),
            new("The way back takes the right answer back", "ep8_theatreStage", "", player => End(player, "Shut your eyes, put out", "INT_WAY_BACK")),
        ];

    /// <summary>
    /// The rooms must come in the order given, each reached without a tap from here.
    /// </summary>
    static void ComeThrough(Robot player, params string[] rooms)
    {
        foreach (var room in rooms)
            player.Arrive(room);
    }

    static void LeaveTheCorner(Robot player)
    {
        // The same doors as in the walkthrough's RubTheBird, ending in the corner.
        TakeDoors(player, "DOOR_S1", "DOOR_DFOREST2_FLAME", "DOOR_DFOREST3_BIRD", "DOOR_DFOREST2_BIRD", "DOOR_DFOREST3_EYE");
        player.ComeBack();
        TakeDoors(player, "DOOR_FOREST_CORNER");
        player.GoThrough("ep8_hub2");
        player.JumpTo("ep8_dForest1");
        // After he has left by the hub and come back, the first door must lead into the forest
        // again and not to the corner.
        TakeDoors(player, "DOOR_S1");
        Assert.True(player.IsIn("ep8_dForest2"));
    }

    /// <summary>
    /// Gives the wrong answer and then watches the stage until the ending has come.
    /// </summary>
    static void TapThroughTheCurtain(Robot player)
    {
        player.Say("let the water in");
        player.ReadUntil(
            () =>
            {
                // Stands inside the condition, so it is checked each time ReadUntil asks. Being on
                // the stage is allowed, and so is control elsewhere; the two together are not.
                Assert.False(player.IsIn("ep8_theatreStage") && GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive);
                return player.IsIn("ep8_gameEnding1");
            },
            "the ending"
        );
    }

    static void StayOnStage(Robot player)
    {
        player.Say("Shut your eyes, put out");
        ClickTwiceAtLeftEdge(player);
        // Leaves time for a change of room to show itself; without the wait the assertion could
        // pass too soon.
        player.Rest(6);
        Assert.True(player.IsIn("ep8_theatreStage"));
    }

    static void LeaveBeach(Robot player)
    {
        // Opens the way to the mirror directly, instead of playing the sea up to that point.
        new Act_EnableObject().In(null, "DOOR_BEACH_BEACHMIRROR");
        ClickTwiceAtLeftEdge(player);
        player.Rest(12);
        // The first two clicks must leave him on the beach even after the wait; only the second
        // pair takes him through.
        Assert.True(player.IsIn("ep8_beach"));
        ClickTwiceAtLeftEdge(player);
        player.Enter("ep8_beachMirror");
    }

    /// <summary>
    /// Control is awaited before the first click only, so the second can fall while he is still
    /// answering the first.
    /// </summary>
    static void ClickTwiceAtLeftEdge(Robot player)
    {
        player.AwaitControl();
        var hand = new MouseHand(World.Current.Frame);
        // Twenty from the left and a third of the height, so the point follows the screen's size:
        // at a height of 900 it is 297.
        hand.Tap(new(20, .33f * Screen.Height));
        player.Rest(.3f);
        hand.TapAnywhere();
    }

    static void ChooseAgain(Robot player)
    {
        player.Click("INV_BROKENMASK");
        player.Tap("DOOR_THEATRE_THEATRESTAGE");
        // End also asserts that the other ending's achievement is not yet earned, so the second
        // half starts from one ending alone.
        End(player, "let the water in");
        player.Enter("ep8_credits");
        // Takes up the saved game after the credits, where the other answer must still be open to
        // him.
        GameManager.Instance.ContinueGame(doFadeOut: false);
        player.Say("Shut your eyes, put out");
        player.Tap("MORROWGATE");
        player.Arrive("ep8_gameEnding2");
    }

    static void LeaveAPiece(Robot player)
    {
        player.Tap("INT_MASKPIECE1");
        player.JumpTo("ep8_theatre");
        player.JumpTo("ep8_hub2");
        // Piece 1 was taken and must stay away, piece 2 was left and must still lie there, and
        // piece 3 must not show, because the third memory is not among the starting flags.
        Assert.Equal((false, true, false), (player.Sees("INT_MASKPIECE1"), player.Sees("INT_MASKPIECE2"), player.Sees("INT_MASKPIECE3")));
    }

    static void TryTheMask(Robot player)
    {
        player.Click("INV_BROKENMASK");
        player.AwaitControl();
        // Outside the theatre the click must not use the mask up; he needs it for the stage.
        Assert.True(player.Has("INV_BROKENMASK"));
    }

    static void AskTooEarly(Robot player)
    {
        player.Tap("ACT_PLAYW_FOREST");
        player.AwaitControl();
        // With the third rubbing missing, the talk must not open the way to the clearing.
        Assert.False(player.Sees("DOOR_DFOREST2_CLEARING"));
    }

    static void TakeAWrongDoor(Robot player)
    {
        // The right order goes from DOOR_S1 to the flame. Here the bird comes second and breaks
        // it, so S1 and the flame are taken afresh, and standing in ep8_dForest3 shows that the
        // order was counted from the start.
        TakeDoors(player, "DOOR_S1", "DOOR_DFOREST2_BIRD", "DOOR_S2", "DOOR_S1", "DOOR_DFOREST2_FLAME");
        Assert.True(player.IsIn("ep8_dForest3"));
    }

    static void TakeDoors(Robot player, params string[] doors)
    {
        foreach (var door in doors)
        {
            player.Tap(door);
            // The next door is in the next room, so he must have control there before it can be
            // tapped.
            player.AwaitControl();
        }
    }

    static void GoThroughTheForest(Robot player)
    {
        var way = new Ep8Walkthrough(player);
        way.Forest();
        way.Temple();
        // The last piece lies in the hub and the forest's door is gone, so nothing sends him back
        // into a finished set.
        Assert.True(player.Sees("INT_MASKPIECE3") && !player.Sees("DOOR_HUB2_DFOREST1"));
        player.GoTo("ep8_clearing");
        player.AwaitControl();
        // The clearing can still be visited, but it must neither offer the temple again nor stay
        // black.
        Assert.False(player.Sees("DOOR_CLEARING_TEMPLE") || player.Shows("black_bg"));
        player.GoTo("ep8_hub2");
    }

    static void ComeEmptyHanded(Robot player)
    {
        player.Tap("DOOR_TEMPLETOP_BOX");
        player.Arrive("ep8_templeStairs");
        // Started without the feather, he is put back on the stairs, and the door must not count
        // as done, or he could not try again with it.
        Assert.False(player.Knows("DOOR_TEMPLETOP"));
    }

    static void EndWell(Robot player)
    {
        var way = new Ep8Walkthrough(player);
        way.PutOnTheMask();
        way.SayTheLastLine();
        player.Enter("ep8_credits");
        // Exactly one of the two endings may be credited.
        Assert.True(player.HasEarned("ACHIEVEMENT_10") && !player.HasEarned("ACHIEVEMENT_11"));
    }

    /// <summary>
    /// Plays to the bad ending and checks that it alone is earned. With an exit given, the answer
    /// may be the right one: "Shut your eyes, put out" followed by INT_WAY_BACK must still end
    /// here.
    /// </summary>
    static void End(Robot player, string answer, string? exit = null)
    {
        player.Say(answer);
        if (exit != null)
            player.Tap(exit);
        ComeThrough(player, "ep8_gameEnding1", "ep8_endingcredits");
        Assert.True(player.HasEarned("ACHIEVEMENT_11") && !player.HasEarned("ACHIEVEMENT_10"));
    }
}
