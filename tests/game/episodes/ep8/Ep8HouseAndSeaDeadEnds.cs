/*
 * Checks places in episode 8's house and sea where a player could be shut out, held fast or robbed
 * of something he left behind. Each row starts the robot in a room with the items and flags it
 * names and then runs a deed. The first two rows play a whole stage of Ep8Walkthrough, and many
 * others go through LeaveAndReturn or StepAway with different things. Where a deed has no
 * assertion, reaching the last room is the test.
 */
namespace Lantern.Tests;

public sealed class Ep8HouseAndSeaDeadEnds : DeadEndTests
{
    /// <summary>
    /// Ends in a space so that rows can add a flag directly; without it INV_JAW would run into the
    /// next name.
    /// </summary>
    const string Rubbing = "INV_POSTER INV_JAW ";

    /// <summary>
    /// Asks the audio anew at each reading, so it tells whether the drops sound now, not whether
    /// they ever did.
    /// </summary>
    static bool IsDripping => GameManager.Instance.Audio.GetPlayingSfx("SFX_EASTER_DROPS") != null;

    protected override DeadEnd[] Table =>
        [
            new("The office opens for whoever goes to the cat first", "ep8_frontyard", "INV_POSTER", player => new Ep8Walkthrough(player).House()),
            new("No room behind the mirror stays black", "ep8_beach", "INV_POSTER INV_JAW INV_ROOT", player => new Ep8Walkthrough(player).Sea()),
            new("The way back for the root stays after the first shadow", "ep8_school", "RORO_SHADE_DONE", GoBackForTheRoot),
            new("A disc that was left lying is still there", "ep8_bedroom", "BEDROOM_SHADOW_WATCHED", player => LeaveAndReturn(player, "INT_SLATEDISC")),
            new("The eye stays in the wall", "ep8_backyard", "ZAVAVIR_SHADOW3_DONE", player => LeaveAndReturn(player, "CMB_SYMBOLS_BACKYARD")),
            new("The key stays by the coffin", "ep8_schoolBackyardMirror", "ROOT_PLANTED", player => LeaveAndReturn(player, "INT_SCHOOLKEY")),
            new("The tree can be rubbed after the sea is struck", "ep8_f2Ending", "INV_POSTER INV_JAW ROOT_PLANTED", ComeBackToTheTree),
            new("The spider waits for whoever turns back", "ep8_mazeMirror", "SHOW_SPIDER_SHADOW", player => LeaveAndReturn(player, "INT_SPIDER_SHADOW")),
            new("The front door does not open under the first thought", "ep8_frontyard", "", TapPastTheArrival),
            new("The back yard can be left without a rubbing", "ep8_backyard", "ZAVAVIR_SHADOW3_DONE", player => player.GoThrough("ep8_frontyard")),
            new("The poster comes off the wall at a step, and can be laid again", "ep8_backyard", Rubbing + "ZAVAVIR_SHADOW3_DONE", player =>
                StepAway(player, "CMB_SYMBOLS_BACKYARD", "INT_BACK_OF_HOUSE", "COPY_L_DONE")
            ),
            new("The poster comes off the tree at a step, and can be laid again", "ep8_schoolBackyardMirror", Rubbing + "ROOT_PLANTED", player =>
                StepAway(player, "CMB_SCHOOLBACKYARDMIRROR_TREE", "DOOR_SCHOOLBACKYARDMIRROR_BEACHMIRROR", "COPY_C_DONE")
            ),
            new("A poster that was left up does not hold him in the next room", "ep8_backyard", Rubbing + "ZAVAVIR_SHADOW3_DONE", LeaveThePosterUp),
            new("The drops are not heard upstairs, nor counted as heard out", "ep8_basement", "", LeaveTheDrops),
        ];

    /// <summary>
    /// He has met the first shadow but holds no root, so the way out to the hub must still be open.
    /// </summary>
    static void GoBackForTheRoot(Robot player)
    {
        player.GoTo("ep8_beach");
        player.GoThrough("ep8_hub2");
    }

    static void LeaveAndReturn(Robot player, string thing)
    {
        // Remembered before the jump, because the active scene changes with it.
        var room = World.Current.ActiveScene;
        player.AwaitControl();
        // Going by way of the hall makes him enter the room afresh, so what he sees afterwards
        // comes from the kept state.
        player.JumpTo("ep8_hall");
        player.JumpTo(room);
        player.AwaitControl();
        Assert.True(player.Sees(thing));
    }

    static void TapPastTheArrival(Robot player)
    {
        // Sets out for the door while the first thought is still to come; it must stop him before
        // he gets there.
        player.SetOutFor("DOOR_FRONTYARD_HALL");
        player.ReadUntil(() => !player.Sees("TRG_FRONTYARD_ARRIVAL"), "the first thought");
        player.AwaitControl();
        // Both are checked, since the door could have been opened without his going through.
        Assert.False(player.Knows("DOOR_FRONTYARD_HALL.OPEN") || player.IsIn("ep8_hall"));
    }

    static void StepAway(Robot player, string engraving, string farOff, string copied)
    {
        player.Use("INV_POSTER", engraving);
        // The tap on something far off makes him step away, which must take the poster down but
        // leave it in his hands.
        player.Tap(farOff);
        player.AwaitControl();
        player.Use("INV_POSTER", engraving);
        // The laid poster is a target of its own, named after the engraving with _2 added:
        // CMB_SYMBOLS_BACKYARD becomes CMB_SYMBOLS_BACKYARD_2.
        player.Use("INV_JAW", engraving + "_2");
        player.AwaitControl();
        Assert.True(player.Knows(copied));
    }

    /// <summary>
    /// Lays the poster and goes without rubbing it; the tap on the corridor door then shows that he
    /// can still move.
    /// </summary>
    static void LeaveThePosterUp(Robot player)
    {
        player.Use("INV_POSTER", "CMB_SYMBOLS_BACKYARD");
        player.AwaitControl();
        player.JumpTo("ep8_hall");
        player.Tap("DOOR_HALL_CORRIDOR");
        player.Arrive("ep8_corridor");
    }

    static void LeaveTheDrops(Robot player)
    {
        // The drops must be heard first, or the silence upstairs would prove nothing.
        player.Watch(() => IsDripping, "the drops");
        player.GoTo("ep8_corridor");
        Assert.False(IsDripping);
        // The flag could still be set a little after he has left, so it is checked only after a
        // pause.
        player.Rest(1);
        Assert.False(player.Knows("MORSE_DROPS_DONE"));
    }

    static void ComeBackToTheTree(Robot player)
    {
        // The memory ends by itself in the hub. COPY_C_DONE is not among the starting flags, so
        // the tree must still be there to rub.
        player.Arrive("ep8_hub2");
        player.JumpTo("ep8_beach");
        player.GoTo("ep8_schoolBackyardMirror");
        player.AwaitControl();
        Assert.True(player.Sees("CMB_SCHOOLBACKYARDMIRROR_TREE"));
    }
}
