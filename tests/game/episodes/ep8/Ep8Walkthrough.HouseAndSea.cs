/*
 * Plays two of episode 8's three sets, the house and the sea. House and Sea are the stages; the
 * private methods below them are their parts and rely on the items fetched just before. Flags and
 * inventory decide what is skipped, and a restless player is spared the long waits and the second
 * tune. House comes first in Play, because it gives the jaw and the first rubbing, which change
 * how Rub goes about the tree.
 */
namespace Lantern.Tests;

// Zavavir's house and Roro's sea, each from the central hub and back to it.
public sealed partial class Ep8Walkthrough
{
    public void House()
    {
        Visit("ep8_frontyard");
        Visit("ep8_hall");
        HearThePortraitOut();
        Visit("ep8_corridor");
        TapUntilGone("INT_BIRDCAGE");
        FetchTheBedroomKey();
        SeeAnna();
        FetchJawAndGoldenKey();
        WatchTheShow();
        if (!Player.Has("INV_JAW"))
        {
            // a restless player has opened the hatch before he came to the lynx
            GoTo("ep8_office");
            TapUntilGone("INT_LYNX");
        }
        Visit("ep8_backyard");
        // Needs the poster from the theatre and the jaw made sure of just above.
        Rub("CMB_SYMBOLS_BACKYARD", "COPY_L_DONE");
        GoTo("ep8_hub2");
    }

    public void Sea()
    {
        Visit("ep8_beach");
        Visit("ep8_school");
        Meet("TRG_SHADOW_SCHOOL", "ep8_f2Atelier");
        Visit("ep8_graveyard");
        Visit("ep8_schoolBackyard");
        Tap("INT_YARD_STATUE");
        // The root goes in before the filled hole can be tapped, and both come before the mirrored
        // side, where the tree is rubbed.
        UseItem("INV_ROOT", "CMB_HOLE");
        TapUntilGone("INT_HOLE2");
        FetchKeyAndSheet();
        PlayThePiano();
        Visit("ep8_mazeMirror");
        Meet("TRG_SHADOW_MAZEMIRROR", "ep8_f2Ending");
        // The scene has begun but not ended; leaving for the hub before the flag is set would cut
        // the memory short.
        Player.ReadUntil(() => Player.Knows("RORO_SHADOW3_DONE"), "the end of the memory");
        GoTo("ep8_hub2");
    }

    void HearThePortraitOut()
    {
        if (IsRestless)
            return;
        Player.Tap("INT_HALL_PORTRAIT");
        // The portrait speaks for long, so this wait is given its own limit of 100 seconds.
        Player.Watch(() => Player.Knows("SECRET_HALL_DONE"), "the portrait to speak", seconds: 100);
    }

    void FetchTheBedroomKey()
    {
        Visit("ep8_basement");
        if (!IsRestless)
            Player.Watch(() => Player.Knows("MORSE_DROPS_DONE"), "the drops");
        // Skips only the way to the shadow; the mouth in the close-up is tapped in either case.
        if (!Player.Knows("BASEMENT_SHADOW_DONE"))
        {
            WalkTo("TRG_BASEMENT_SHADOW");
            Tap("INT_BASEMENT_SHADOW");
        }
        TapInCloseUp("ep8_basementClose", "INT_BASEMENT_SHADOW_MOUTH");
        AwaitScene("ep8_m1Study");
        GoTo("ep8_basement");
        TapUntilGone("INT_BEDROOM_KEY");
    }

    void SeeAnna()
    {
        GoTo("ep8_corridor");
        // The key from the basement opens the bedroom, where the disc for the gramophone lies.
        UseItem("INV_BEDROOMKEY", "CMB_DOOR_CORRIDOR_BEDROOM");
        Visit("ep8_bedroom");
        Tap("INT_ANNA");
        TapInCloseUp("ep8_anna", "INT_ANNA_FP");
        AwaitScene("ep8_m1Office");
        Tap("DOOR_M1OFFICE_M1CORRIDOR", "INT_MEMORY_BOOKS", "INT_MEMORY_CUTTINGS", "INT_MEMORY_LETTER");
        GoTo("ep8_bedroom");
        TapUntilGone("INT_SLATEDISC");
    }

    /// <summary>The cat first: the office must be open although the waltz has stopped.</summary>
    void FetchJawAndGoldenKey()
    {
        GoTo("ep8_corridor");
        UseItem("INV_SLATEDISC", "CMB_GRAMOPHONE");
        Visit("ep8_basement");
        Tap("INT_DEAD_CAT");
        TapInCloseUp("ep8_cat", "INT_CAT_MOUTH");
        Visit("ep8_office");
        TapUntilGone("INT_LYNX");
    }

    void WatchTheShow()
    {
        // The locked door is tried once before the key is used on it.
        Tap("DOOR_OFFICE_ATTIC");
        UseItem("INV_GOLDENKEY", "CMB_DOOR_OFFICE_ATTIC");
        AwaitScene("ep8_attic");
        WalkTo("TRG_ATTIC_SHOW");
        Talk("ATTIC_PLAYWRIGHT_1", "What was the line");
        AwaitScene("ep8_m1AnnasRoom");
    }

    void FetchKeyAndSheet()
    {
        Visit("ep8_beachMirror");
        Visit("ep8_mazeMirror");
        TapUntilGone("INT_PIANOKEY");
        Visit("ep8_schoolBackyardMirror");
        // The school key is taken after the statue and the coffin have been tapped, and it opens
        // the door to the room with the sheet.
        Tap("INT_MIRRORED_STATUE", "INT_COFFIN_TREE");
        TapUntilGone("INT_SCHOOLKEY");
        Rub("CMB_SCHOOLBACKYARDMIRROR_TREE", "COPY_C_DONE");
        UseItem("INV_SCHOOLKEY", "CMB_DOOR_SCHOOLBACKYARDMIRROR_SCHOOLMIRROR");
        Visit("ep8_schoolMirror");
        Meet("TRG_SHADOW_BEACH", "ep8_f2LivingRoom");
        GoTo("ep8_schoolMirror");
        TapUntilGone("INT_MUSICSHEET");
    }

    void PlayThePiano()
    {
        Visit("ep8_maze");
        UseItem("INV_MUSICSHEET", "CMB_PIANO");
        UseItem("INV_PIANOKEY", "CMB_PIANO");
        // A solved puzzle is not played again. Otherwise the right seven notes take him back to
        // the maze without a tap on the exit.
        if (!Player.Knows("PIANO_PUZZLE_SOLVED"))
        {
            PlayOnPiano("LA FA RE MI FA DO_SHARP RE");
            Player.Arrive("ep8_maze");
        }
        if (IsRestless)
            return;
        // The second tune does not bring him back, so after a rest he leaves the piano by its
        // exit.
        PlayOnPiano("MI SOL MI DO RE FA RE");
        Player.Rest(3);
        Tap("INT_EXIT_PIANO_MAZE");
    }

    void PlayOnPiano(string notes)
    {
        GoTo("ep8_maze");
        Tap("INT_MAZE_PIANO");
        Player.Arrive("ep8_piano");
        Player.AwaitControl();
        // Splits at spaces, which is why a sharp is written with an underscore: "FA DO_SHARP"
        // holds INT_KEY_FA and then INT_KEY_DO_SHARP.
        foreach (var note in notes.Split(' '))
            Player.Hold($"INT_KEY_{note}");
    }

    void TapInCloseUp(string closeUp, string thing)
    {
        AwaitScene(closeUp);
        Tap(thing);
    }

    /// <summary>
    /// Walks into the area only if the memory has not been visited yet, but awaits its scene in
    /// both cases.
    /// </summary>
    void Meet(string area, string memory)
    {
        if (!Player.HasBeenIn(memory))
            WalkTo(area);
        AwaitScene(memory);
    }

    /// <summary>Only the first is rubbed by the player's hand.</summary>
    void Rub(string engraving, string flag)
    {
        // Laying the poster has worked when the second target is in sight, or when the rubbing is
        // already done.
        UseItem("INV_POSTER", engraving, () => Player.Sees(engraving + "_2") || Player.Knows(flag));
        // Asks for the first rubbing, not for the flag passed in. In the house COPY_L_DONE is
        // missing, so the jaw is used; at the tree it is known, and he only waits for COPY_C_DONE.
        // If Sea is run without House, the jaw is used there.
        if (!Player.Knows("COPY_L_DONE"))
            UseItem("INV_JAW", engraving + "_2", flag);
        Player.ReadUntil(() => Player.Knows(flag), "the rubbing");
    }
}
