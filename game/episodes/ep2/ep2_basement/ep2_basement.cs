namespace Lantern.Rooms;

/// <summary>The cellar under the classroom: twelve steps, a coal chute, a dying man and one more door.</summary>
public sealed class ep2_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(900, 300, 1100);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(200, Ladder(600)).UsedFrom(300, 680).LeadsTo<ep2_classroom>().StandsOpen();
        Hang(700, 260, Grating()).Hotspot("INT_COAL_CHUTE");
        At(1300, 650, Boxes()).Hotspot("INT_CELLAR_COATS");
        Stand(1680, ArchDoor()).LeadsTo<ep2_secretRoomRmb>(null, new ep2_basement_door_to_secret_room_open_logic_Component()).StandsOpen();
        Ziridur();

        Flash("Flash_basement").Hidden();
        Runs(new ep2_room_basement_Component { Spawpoints = Spawns });
    }

    void Ziridur()
    {
        var slumped = Pose.SittingOnFloor with { Lean = -22 };
        var gasping = slumped with { Lean = -10, Nod = -14 };
        // a namesake lies in the ward, and is switched off there
        var ziridur = Bystander(800, 670, Regulars.Ziridur, Facing.Right, slumped, "ACT_ZIRIDUR")
            .Does(
                new Move("ZiridurCollierDying", 2, slumped, gasping) { Loops = true },
                new Move("ZiridurCollierDyingIdle", 4, slumped, slumped with { Nod = 4 }) { Loops = true },
                new Move("ZiridurCollierDeath", .1f, slumped with { Lean = -34, Nod = 44, NearHand = new(10, -130) })
            )
            .NotSaved()
            .Speaks();
        ziridur.Hotspot("INT_DYING_ZIRIDUR", new ep2_basement_inspect_ziridur_Component()).UsedFrom(1040, 700);
        ziridur.AcceptsItems("CMB_ZIRIDUR", ("INV_BIBLE", "BIBLE_ON_ZIRIDUR"), ("INV_MUSICBOX", "MUSICBOX_ON_ZIRIDUR")).UsedFrom(1040, 700);
        Obstacle("ZIRIDUR_COLLIDER", "720,640 980,640 980,690 720,690");

        // Varaza crouches there, facing away and to the left
        Point(930, 710, "RP_ZIRIDUR");
    }
}
