/*
 * Builds the bathroom from the steamy back wall forward, with the curtain near the end so that it
 * covers the gramophone and the doll. What can be touched behind it is hidden until
 * ep3_bathroom_courtain_react enables it by name; from then on the gramophone and wig graphs
 * answer. FaceInSteam only prepares a state on the mirror, which the gramophone graph starts when
 * the secret record plays.
 */
namespace Lantern.Rooms;

/// <summary>The bathroom: a curtained tub stands like a small stage before an organ of steaming pipes, and the wet floor shows it again.</summary>
public sealed class ep3_bathroom : RoomScene
{
    protected override void Build()
    {
        Mood = Ep3HouseMoods.Soap;
        Depth(back: 660, far: .74f, near: .84f, tone: .08f);
        Backlight(1250, 380, 1200, .3f);
        Mass(.3f, "-9,-9 1929,-9 1929,660 -9,660", low: .6f, Cover.Tiles);
        Billows(.6f, "760,660 700,420 780,260 720,120 900,40 1300,10 1640,40 1800,160 1740,320 1820,480 1780,660", low: .76f, puff: 60);
        Billows(.8f, "880,660 860,420 960,300 940,190 1250,120 1540,180 1560,300 1680,420 1660,660", low: .98f, puff: 46);
        Paste(1250, 660, Ep3Bathroom.Pipes(17), .44f, .96f);
        Mass(.56f, "1000,270 1500,270 1500,660 1000,660", low: .8f, Cover.Tiles);
        Murk(1150, 420, 1300, .88f);
        Gleam(520, 420, 620, 700, .6f);
        Mass(.1f, "-9,650 1929,650 1929,668 -9,668");
        Stand(1250, Ep3Bathroom.CurtainRail());

        Stand(200, Ep3House.Door(open: true));
        Stand(570, Ep3Bathroom.MirrorAndBasin())
            .UsedFrom(710, 700)
            .Hotspot("INT_BATHROOM_MIRROR")
            .Refuses(("INV_MASK_FIXED", "MASK_WITH_MIRROR"), ("INV_MASK_BROKEN", "MASK_WITH_MIRROR"));
        Stand(1250, Ep3Bathroom.Tub());
        Water(664, 3);
        InWater("Varaza", 700);
        FloorMaterial = "FS_TILE";

        Stand(200, Ep3House.Door()).UsedFrom(350, 700).LeadsTo<ep3_firstFloorCorridor>(Ep3House.Door(open: true));

        FaceInSteam();
        // both are drawn from the start; the curtain is written after them and covers them
        var gramophone = Hang(1180, 542, Ep3Bathroom.TableGramophone()).UsedFrom(1070, 700);
        // Hidden comes after Hotspot and holds back the touch alone, while the picture stays. The
        // same order is used for the doll's three uses below.
        gramophone.Hotspot("INT_GRAMOPHONE", new ep3_bathroom_gramophone_react_Component()).Hidden();
        Cut[] swelling = [.. new[] { .2f, .7f, 1, .5f, .9f, .4f }.Select(Ep3Bathroom.Horn)];
        // The horn hangs exactly over the gramophone, with its first shape as the look at rest. It
        // is not saved, because the room graph decides at each start whether it stays: it is
        // disabled when neither SOUND_LAUGH nor SOUND_CRY is set.
        Hang(1180, 542, swelling[0], "gfx_Record_Plays").NotSaved().Loops("Idle", .9f, swelling);
        var doll = Hang(1380, 544, Ep3Bathroom.BaldDoll()).UsedFrom(1530, 700);
        doll.Hotspot("INT_WIG", new ep3_bathroom_wig_react_Component()).Hidden();
        // INT_WIG and INT_NO_WIG exclude each other: the wig graph disables the first and enables
        // this one when the wig is taken.
        doll.Hotspot("INT_NO_WIG", new QEV_interactive_inspect_Component { SENTENCE = "DOLL_BALD_DESC" }).Hidden();
        doll.AcceptsItems(
                "CMB_DOLL",
                ("INV_WIG", "WIG_WITH_DOLL"),
                ("INV_DRESS", "DRESS_WITH_DOLL"),
                ("INV_FEATHER", "FEATHER_WITH_DOLL"),
                ("INV_FEATHER_RESIN", "FEATHER_WITH_DOLL"),
                ("INV_MASK_FIXED", "MASK_WITH_DOLL")
            )
            .Hidden();
        // The wig is a picture of its own, hung from the doll's point and raised, so that it can
        // vanish and leave the bald doll in place.
        Hang(1380, 544, Ep3Items.Wig().Sized(1.4f).Raised(76), "gfx_Doll_Wig");
        // This is the curtain fully open. It takes over from the animated one when the opening is
        // done.
        Stand(1250, Ep3Bathroom.Curtain(1), "CourtainFinished").Hidden();
        // Steps 1 to 8 give openings of .125, .25 and so on up to 1, so the last frame equals
        // CourtainFinished and the exchange does not show. The divisor must stay a float:
        // whole-number division would give 0 for the first seven.
        Stand(1250, Ep3Bathroom.Curtain(), "gfx_Courtain")
            .State("CourtainOpen", 2.2f, [.. Enumerable.Range(1, 8).Select(step => Ep3Bathroom.Curtain(step / 8f))])
            .UsedFrom(1570, 700)
            .Hotspot("INT_COURTAIN", new ep3_bathroom_courtain_react_Component());

        // The strip is only 26 high, from 690 to 716, and the standing points of this room keep to
        // 700 within it.
        Walk = "120,690 1700,690 1700,716 120,716";
        Runs(new ep3_room_bathroom_Component { Spawpoints = Spawns });
    }

    /// <summary>Whoever whispers on the record is seen in the mirror, as a finger would draw him.</summary>
    void FaceInSteam()
    {
        // The six faces differ only in the last value of the last ring, so that ring changes while
        // the rest of the drawing stands still.
        Cut[] faces =
        [
            .. new[] { 2f, 9, 5, 12, 3, 8 }.Select(open =>
                new Cut().Tone(.34f).Ring(-26, 26, 10, 5).Ring(26, 26, 10, 5).Line(5, "0,18 ~-8,0 2,-6").Ring(0, -32, 24, 5, open)
            ),
        ];
        var face = Hang(570, 372, faces[0], "gfx_Face_In_Steam").NotSaved();
        // The face is seen from .6 to 10.6, inside the 11 that the state lasts, and runs through
        // the drawings meanwhile.
        face.State("Whispers", 11, [face.Cue.Seen(.6f, 10.6f, 1.2f).Cycles(5, faces)]);
    }
}
