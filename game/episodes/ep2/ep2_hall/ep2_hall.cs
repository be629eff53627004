namespace Lantern.Rooms;

/// <summary>A nun writes between towers of registers, black before a moonlit clock far too large for the house.</summary>
public sealed class ep2_hall : Ep2Hall
{
    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Limewash;
        Furnish();
        Gleam(PegsX - 60, 560, 760, 560, .55f, warm: true);
        Paste(DialX, DialY, Ep2Lobby.FiveToFour(), .03f, DialSize)
            .Within("900,140 1140,20 1380,140 1400,380 1120,400 1120,550 880,400")
            .UsedFrom(880, 790)
            .Hotspot("INT_SCHOOL_CLOCK")
            .Refuses(("INV_LUCKYCOIN", "COIN_ON_CLOCK"));

        // she must be in view from each door that she forbids
        var mother = Bystander(1230, 738, Ep2Cast.motherElizabeth, Facing.Left, Pose.Seated, "GFX_MOTHER_ELIZABETH").Does(Ep2Moves.Writing);
        // above her, the words would be lost in the dial
        var overHer = Text(1140, 796, autohide: true);
        mother
            .UsedFrom(900, 760)
            .Talks("ACT_MOTHER_ELIZABETH", "ep2_mother_elizabeth")
            .Refuses(
                ("INV_POSTCARD", "POSTCARD_ON_ELIZABETH"),
                ("INV_LETTERS", "LETTERS_ON_ELIZABETH"),
                ("INV_MUSICBOX", "MUSICBOX_ON_ELIZABETH"),
                ("INV_LUCKYCOIN", "COIN_ON_ELIZABETH"),
                ("INV_TEARDROP", "TEARDROP_ON_ELIZABETH"),
                ("INV_BIBLE", "BIBLE_ON_ELIZABETH"),
                ("INV_MORPHINE", "MORPHINE_ON_ELIZABETH"),
                ("INV_NAILTOOL", "NAILTOOL_ON_ELIZABETH")
            );
        At(1232, 722, Ep2Lobby.AbbessChair());
        Desk(1080, 746);

        DoorTo<ep2_frontYard>(150, Foot, FrontDoor, new(300, 700));
        DoorTo<ep2_patientsCorridor>(WardX, Foot, Ep2Lobby.GlazedDoor, new(WardX + 70, 690), Forbidden());
        DoorTo<ep2_firstFloorCorridor>(StairsX, Landing, Ep2Lobby.GlazedDoor, new(StairsX - 50, 496), Forbidden());
        DoorTo<ep2_monsignorCorridor>(
                PassageX,
                PassageEnd,
                Ep2Lobby.CellDoor,
                new(PassageX - 44, 612),
                Forbidden(),
                new ep2_hall_door_to_monsignor_corridor_open_logic_Component()
            )
            .AcceptsItems("CMB_DOOR_HALL_MONSIGNORCORRIDOR", ("INV_NAILTOOL", "NAILTOOL_ON_DOOR"), ("INV_LUCKYCOIN", "COIN_ON_DOOR"));

        Paste(1450, 688, Ep2Lobby.Ledgers(31, 40), .1f, .68f).UsedFrom(1570, 720).Hotspot("INT_REGISTERS");
        Fitted(PegsX, 390, Foot, Ep2Lobby.HonoursBoard()).UsedFrom(570, 740).Hotspot("INT_HONOURS_BOARD");
        Fitted(PegsX, Foot, Foot, Ep2Lobby.Pegs()).UsedFrom(350, 710).Hotspot("INT_COAT_PEGS");
        // as he hangs them up, and as they hang there afterwards
        During(
            "HangsCoatUp",
            1.8f,
            Fitted(PegsX + 12, 466, Foot, Ep2Lobby.HungCoat()).Cue.Seen(1.1f, fade: .1f),
            Fitted(PegsX + 80, 614, Foot, Bowler()).Cue.Seen(1.1f, fade: .1f)
        );
        Lender("IN_HIS_SUIT", Ep2Cast.varaza);
        Group("DECO_HANGER", Fitted(PegsX + 12, 466, Foot, Ep2Lobby.HungCoat(), "gfx_hung_coat")).Hidden();
        Fitted(PegsX + 80, 614, Foot, Bowler(), "mc_Clothes").Hidden();
        Flash();

        Runs(
            new ep2_room_hall_Component
            {
                Spawpoints = Spawns,
                // he has come from the front yard; that door's own place of entry is written earlier, and so is the one chosen
                spawnpoint = Spawn<ep2_frontYard>(380, 700),
                wp_coat_1 = Point(640, 750),
                wp_coat_2 = Point(380, 700),
            }
        );

        ep2_hall_door_prohibition_Component Forbidden() => new() { LOOK_MOTHER_ELIZABETH = mother, FT_MOTHER_ELIZABETH = overHer };
    }

    void Desk(float x, float y)
    {
        At(x, y, Ep2Lobby.WritingDesk());
        At(x + 56, y + 1, Ep2Lobby.OpenRegister().Raised(Ep2Lobby.DeskTop)).Flat();
        At(x + 56, y + 2, Ep2Lobby.OpenRegister().Raised(Ep2Lobby.DeskTop), "INT_ELISABETH_NOTE")
            .Flat()
            .UsedFrom(x + 170, y + 30)
            .Hidden()
            .Hotspot(new ep2_hall_elisabeth_note_react_Component());
        var key = At(x - 76, y + 2, Items.Key().Tipped(-40).Sized(1.25f).Raised(Ep2Lobby.DeskTop), "monsignorkey_scene")
            .Flat()
            .UsedFrom(x - 170, y + 10)
            .Hidden();
        key.Hotspot(
            "INT_MONSIGNOR_KEY",
            new QEV_interactive_react_Component
            {
                ItemIDToCatch = "INV_MONSIGNORKEY",
                SOUND_CatchingSoundID = "FX_TAKE",
                SENTENCE_POSTCATCH = "MONSIGNORKEY_FOUND",
                CrouchToCatch = false,
                DisableAfterCatch = true,
                LookAt = key,
                Objects_To_Disable = ["monsignorkey_scene"],
            }
        );
    }
}
