/*
 * Builds the townspeople through Townsman, and variants of the doctor through As, then gives them
 * moves by Knowing. Moves are looked up by name, as where Then names "Idle", so a renamed move
 * must be renamed wherever it is called for. The shared poses stand above the templates that use
 * them, since static fields are set in the order of the text.
 */
namespace Lantern.Rooms;

// The people of the town, and those who go underground.
public static partial class Ep6Cast
{
    /// <summary>
    /// Serves both the Albino's turn and the doctor's fall.
    /// </summary>
    static readonly Pose startled = Pose.Idle with { Sink = 8, Nod = -8, NearHand = new(74, 40), FarHand = new(-40, 60) };

    /// <summary>
    /// TurnsRound ends in Idle facing right; TurnsBack then faces left and hands over to "Idle" by
    /// its Then.
    /// </summary>
    public static readonly CharacterTemplate Albino = Townsman("Albino", Ep6Townsfolk.Albino, new(.96f, .92f, .98f))
        .Knowing(
            new Move("windowclose_anim", .3f, Pose.Reach, Pose.Crouch),
            new Move("TurnsRound", .6f, startled, startled, Pose.Idle) { Facing = Facing.Right },
            new Move("TurnsBack", .3f, Pose.Idle) { Facing = Facing.Left, Then = "Idle" },
            StandardMoves.Gives("GivesFlowers", Ep6TownItems.Flowers) with
            {
                Facing = Facing.Right,
            }
        );

    /// <summary>
    /// WithBell puts the near hand at 84,-70, and the "with" after it moves that hand to 84,-20.
    /// The bell stays in hand.
    /// </summary>
    static readonly Pose listens = WithBell(Pose.Seated) with { Nod = 14, NearHand = new(84, -20) };
    static readonly Pose strikes = listens with { Nod = -6, NearHand = new(104, 34) };

    /// <summary>
    /// RingsBell takes up the bell only at its third pose and ends in listens, where StandUp
    /// begins. Walk has 13 poses, with phases 0, .25, .5 and .75 in turn, so step 12 is at phase 0
    /// again after three full rounds, with Ahead at 528.
    /// </summary>
    public static readonly CharacterTemplate Drunk = Townsman("Drunk", Ep6Townsfolk.Bosun, new(.56f, .74f, 1))
        .Knowing(
            new Move("RingsBell", 3.2f, Pose.Seated, Pose.Seated with { NearHand = new(112, -40) }, listens, strikes, listens, listens, listens, listens),
            new Move("StandUp", .8f, listens, WithBell(Pose.Idle)),
            new Move("Walk", 2.4f, [.. Enumerable.Range(0, 13).Select(step => WithBell(Pose.Walk(step % 4 / 4f)) with { Ahead = step * 44 })])
        );

    public static readonly CharacterTemplate Waitress = Townsman("Waitress", Ep6Townsfolk.Waitress, new(.98f, .76f, .78f));
    public static readonly CharacterTemplate Dwayne = Townsman("Dwayne", Ep6Townsfolk.Landlord, new(.88f, .8f, .6f));

    public static readonly CharacterTemplate Pastor = Townsman("Pastor", Ep6Townsfolk.Pastor, new(.8f, .78f, .96f))
        .Knowing(
            new Move("Idle-Left", .3f, Pose.Idle) { Facing = Facing.Left },
            new Move("Idle-Right", .3f, Pose.Idle) { Facing = Facing.Right, Then = "Idle" }
        );

    public static readonly CharacterTemplate Fisherman = Townsman("Fisherman", People.Fisherman, new(.94f, .84f, .56f))
        .Knowing(
            new Move("fisherman-taking-telescope", .8f, Pose.Idle, Pose.Reach) { Facing = Facing.Left },
            new Move("fisherman-telescope", .3f, Pose.Idle with { Nod = -6, NearHand = new(58, 44), FarHand = new(84, 38), Holds = Ep6Townsfolk.GlassAtEye })
            {
                Facing = Facing.Right,
            },
            new Move("fisherman-giving-telescope", .8f, Pose.Reach with { Holds = Ep6Townsfolk.Spyglass }) { Facing = Facing.Left }
        );

    /// <summary>
    /// The match is set on the figure, whereas the bell is set on each pose.
    /// </summary>
    public static readonly CharacterTemplate zizuvurazMatches = Regulars.Zizuvuraz.As("zizuvurazMatches", "ZizuvurazMatches") with
    {
        Figure = People.Zizuvuraz with { Held = Ep6Townsfolk.Match },
    };

    /// <summary>Is never spawned: he lends his fall through the cellar's floor.</summary>
    public static readonly CharacterTemplate fallingDoctor = Regulars
        .Zizuvuraz.As("fallingDoctor", "fallingDoctor")
        .Knowing(new Move("FallThrough", .6f, Pose.Idle, startled, startled with { Rise = -70 }, startled with { Rise = -260 }));

    static readonly CharacterTemplate zizuvurazLantern_lantern_disabled = Regulars.ZizuvurazWithLamp.As(
        "zizuvurazLantern_lantern_disabled",
        "ZizuvurazLantern"
    );

    /// <summary>
    /// Overwrites the near hand of the pose it is given, even that of a walking one, so a caller
    /// who wants the hand elsewhere must set it on the result.
    /// </summary>
    static Pose WithBell(Pose pose) => pose with { Holds = Ep6Townsfolk.Bell, NearHand = new(84, -70) };

    static CharacterTemplate[] Underground => [wright, zizuvurazMatches, zizuvurazLantern_lantern_disabled];

    /// <summary>
    /// The one name serves as both of the template's first two arguments.
    /// </summary>
    static CharacterTemplate Townsman(string name, Figure figure, Color voice) => new(name, name, figure) { IsExtra = true, Voice = voice };
}
