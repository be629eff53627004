/*
 * Plays the morgue room "ms1_startoptions" from two sides: which body is shown after each step,
 * and whether an instrument used on the cot is refused. Table pairs each claim with the room, the
 * instruments the player starts with and a script, and each script drives the Robot it is given.
 * Both scripts follow the stages of the cot in order, because one stage leads on to the next.
 */
namespace Lantern.Tests;

public sealed class Ms1DeadEnds : DeadEndTests
{
    const string Morgue = "ms1_startoptions";
    const string Instruments = "INV_SCALPEL INV_PINCERS INV_SCISSORS";

    static readonly string[] bodies =
    [
        "table",
        "table2",
        "ZavavirCorpse1",
        "ZavavirCorpse1-2",
        "ZavavirCorpse2",
        "ZavavirCorpse2-2",
        "ZavavirCorpse3",
        "ZavavirCorpse3-3",
    ];

    protected override DeadEnd[] Table =>
        [
            new("Only one body is ever on the table", Morgue, Instruments, OneBodyAtATime),
            new("Every instrument is answered at every stage", Morgue, Instruments, EveryInstrumentIsAnswered),
        ];

    static void OneBodyAtATime(Robot player)
    {
        player.Tap("INT_COT_STATE1");
        Sees("ZavavirCorpse1-2");
        player.Tap("INT_COT_STATE2");
        player.Tap("INT_REPORT_2");
        Sees("ZavavirCorpse1");
        player.Use("INV_SCALPEL", "CMB_COT_STATE2");
        Sees("ZavavirCorpse2-2");
        player.Use("INV_SCALPEL", "CMB_COT_STATE3");
        Sees("ZavavirCorpse3-3");

        void Sees(string body)
        {
            // The step just taken has to play out first, or the check could fall in the middle of
            // a change of bodies.
            player.AwaitControl();
            // The visible names are compared with a list of one, so a second body fails the test
            // and so does an empty table.
            Assert.Equal([body], bodies.Where(player.Shows));
        }
    }

    static void EveryInstrumentIsAnswered(Robot player)
    {
        TryAll("CMB_COT_STATE1");
        player.Tap("INT_COT_STATE1");
        TryAll("CMB_COT_STATE1.5");
        player.Tap("INT_COT_STATE2");
        TryAll("CMB_COT_STATE1.75");
        player.Tap("INT_REPORT_2");
        // the scalpel comes last, and leads on to the next stage
        TryAll("CMB_COT_STATE2");
        TryAll("CMB_COT_STATE3");
        // The pincers are left out at this stage, because in Ms1Walkthrough using them here takes
        // the player out of the room.
        Try("INV_SCISSORS", "CMB_COT_STATE4");
        Try("INV_SCALPEL", "CMB_COT_STATE4");

        void TryAll(string target) => Array.ForEach(["INV_SCISSORS", "INV_PINCERS", "INV_SCALPEL"], item => Try(item, target));

        void Try(string item, string target)
        {
            player.Use(item, target);
            Assert.False(player.WasRefused, $"{item} on {target}");
        }
    }
}
