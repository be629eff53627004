namespace Lantern.Rooms;

/// <summary>The entrance hall of the hospice: four doors, a row of school pegs, and the desk from which Mother Elizabeth sees them all.</summary>
public sealed class ep2_hall : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        Width = 2600;
        Backlight(1300, 330, 1800, .86f);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster, 150);

        // she must be in view from each door that she forbids
        var mother = Bystander(1330, 670, Ep2Cast.motherElizabeth, Facing.Left, Pose.Seated, "GFX_MOTHER_ELIZABETH").Does(Ep2Moves.Writing);
        var overHer = Text(1330, 250, autohide: true);
        mother.UsedFrom(880, 720).Talks("ACT_MOTHER_ELIZABETH", "ep2_mother_elizabeth");
        At(1350, 664, Chair()).Flip();
        Desk(1130, 690);

        Stand(230, FrontDoor()).LeadsTo<ep2_frontYard>(FrontDoor(open: true));
        Doorway<ep2_patientsCorridor>(800, Forbidden());
        Doorway<ep2_firstFloorCorridor>(1650, Forbidden());
        Doorway<ep2_monsignorCorridor>(2050, Forbidden(), new ep2_hall_door_to_monsignor_corridor_open_logic_Component())
            .UsedFrom(1980, 650)
            .AcceptsItems("CMB_DOOR_HALL_MONSIGNORCORRIDOR", ("INV_NAILTOOL", "NAILTOOL_ON_DOOR"), ("INV_LUCKYCOIN", "COIN_ON_DOOR"));
        Hang(1200, 250, Landscape(260)).Hotspot("INT_HONOURS_BOARD").UsedFrom(1500, 740);
        Stand(2380, Clock()).Hotspot("INT_SCHOOL_CLOCK");

        At(520, 660, CoatStand(coat: false)).Hotspot("INT_COAT_PEGS");
        Group("DECO_HANGER", At(520, 661, CoatStand(), "gfx_hung_coat").Flat()).Hidden();
        At(520, 662, new Cut().Box(-50, 400, 100, 8).Box(-28, 404, 56, 34, 8), "mc_Clothes").Flat().Hidden();
        Flash();

        Runs(
            new ep2_room_hall_Component
            {
                Spawpoints = Spawns,
                // he has come from the front yard; that door's own place of entry is written earlier, and so is the one chosen
                spawnpoint = Spawn<ep2_frontYard>(440, 700),
                wp_coat_1 = Point(660, 750),
                wp_coat_2 = Point(440, 700),
            }
        );

        ep2_hall_door_prohibition_Component Forbidden() => new() { LOOK_MOTHER_ELIZABETH = mother, FT_MOTHER_ELIZABETH = overHer };
    }

    void Desk(float x, float y)
    {
        var desk = At(x, y, Table(320, 150));
        desk.On(70, Books(3), "INT_ELISABETH_NOTE").Hidden().Hotspot(new ep2_hall_elisabeth_note_react_Component());
        var key = desk.On(-90, Items.Key().Tipped(-40).Sized(.75f), "monsignorkey_scene").Hidden();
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
