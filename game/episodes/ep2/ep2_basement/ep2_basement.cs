namespace Lantern.Rooms;

/// <summary>A white man at the foot of a black mountain, in the moonlight that has followed him down the coal chute; twelve steps behind, one more door ahead.</summary>
public sealed class ep2_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Depth(back: 690, far: .7f, near: .86f, vanishing: 1000, tone: .08f);
        Backlight(900, 300, 1100, .04f);
        Vaults();

        Paste(520, 730, Ep2Cellar.Steps(), .03f, .76f).UsedFrom(600, 766).LeadsTo<ep2_classroom>().StandsOpen();
        Paste(970, 560, Ep2Cellar.Chute(), .06f, .95f).Hotspot("INT_COAL_CHUTE").UsedFrom(1270, 740);
        At(920, 722, Ep2Cellar.Coal(600, 240)).Tone(.02f);
        At(1470, 756, Ep2Cellar.Coats()).Hotspot("INT_CELLAR_COATS").UsedFrom(1350, 764);
        Paste(1690, 690, Ep2Cloister.CellDoor(open: true), .06f, .72f)
            .UsedFrom(1670, 706)
            .LeadsTo<ep2_secretRoomRmb>(null, new ep2_basement_door_to_secret_room_open_logic_Component())
            .StandsOpen();
        Particles(1000, 420, Weather.Motes(500, 500));
        Walk = "560,702 1800,702 1840,835 520,835";
        Ziridur();

        Flash("Flash_basement").Hidden();
        Runs(new ep2_room_basement_Component { Spawpoints = Spawns });
    }

    void Vaults()
    {
        Paving(Ground.Cobbles, "-9,690 1929,690 1929,1089 -9,1089", .5f, .2f);
        Mass(.5f, "-9,690 -9,330 ~260,110 ~760,24 ~1260,90 ~1500,310 1540,690", low: .94f, Cover.Stone);
        Paste(1400, 690, Cask(120).Put(Cask(120), -230).Put(Cask(120), -110, 200).Muted(), .56f, .6f);
        Paste(260, 690, Sack().Put(Sack(120), -110).Put(Crate(), -230).Muted(), .14f, .8f);
        Murk(1000, 440, 1200, .85f);
        Paste(1690, 410, Voussoirs(96, 50, 9), .2f);
        Ray("20,-9 190,-9 760,740 330,740", .42f, .3f);
        Ray("1140,180 1290,310 1160,780 600,740", .5f, .6f);
        Paste(910, 704, Ep2Cellar.CoalMountain(), .04f);
        Gleam(900, 760, 760, 150, .8f);
        Gleam(1640, 560, 760, 620, .5f, warm: true);
        Ray("1620,690 1760,690 1800,880 1300,880", .6f, 0, warm: true);
    }

    void Ziridur()
    {
        var slumped = Pose.SittingOnFloor with { Lean = -22 };
        var gasping = slumped with { Lean = -10, Nod = -14 };
        var dead = slumped with { Lean = -34, Nod = 44, NearHand = new(10, -130) };
        // a namesake lies in the ward, and is switched off there
        var ziridur = Bystander(880, 740, Regulars.Ziridur, Facing.Left, slumped, "ACT_ZIRIDUR")
            .Does(
                new Move("ZiridurCollierDying", 2, slumped, gasping) { Loops = true },
                new Move("ZiridurCollierDyingIdle", 4, slumped, slumped with { Nod = 4 }) { Loops = true },
                // two breaths are heard, and a sigh
                new Move("ZiridurLastBreath", 6, slumped, gasping, slumped, slumped, slumped, gasping, slumped, slumped with { Nod = 20 }, dead),
                new Move("ZiridurCollierDeath", .1f, dead)
            )
            .NotSaved()
            .Speaks();
        ziridur.Hotspot("INT_DYING_ZIRIDUR", new ep2_basement_inspect_ziridur_Component()).UsedFrom(700, 764);
        ziridur
            .AcceptsItems("CMB_ZIRIDUR", ("INV_BIBLE", "BIBLE_ON_ZIRIDUR"), ("INV_MUSICBOX", "MUSICBOX_ON_ZIRIDUR"))
            .RefusesOthers("ZIRIDUR_LEFT_ALONE")
            .UsedFrom(1060, 776);
        Obstacle("ZIRIDUR_COLLIDER", "800,712 1050,712 1050,756 800,756");

        // Varaza crouches there, and holds him
        Point(1000, 780, "RP_ZIRIDUR");
    }
}
