/*
 * Builds a study to be watched: Zavavir is a bystander at the desk, and no spawn point or walking
 * area is set. The back of the room comes first, then the desk, the chair, the writer and the
 * sheets on the floor. The graph receives the names of the three texts for the scene.
 */
namespace Lantern.Rooms;

/// <summary>A memory: Zavavir writes by one candle among his spoiled sheets, and the crow's shadow reads over his shoulder.</summary>
public sealed class ep8_m1Study : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 740, far: 1.1f, near: 1.3f, vanishing: 1100, tone: .06f);
        Glare = .15f;
        Backlight(1100, 480, 1100, .3f);
        Paving(Ground.Boards, "-20,740 1940,740 1940,1080 -20,1080", .6f, .3f, turn: 30);
        // The two walls meet at 1300,740, which makes the corner; moving it means changing both
        // lines.
        WallAlong("1300,740 -20,740", 800, .92f, .5f, Cover.Stripes, wainscot: 110);
        WallAlong("1300,740 1940,740", 800, .4f, .25f, Cover.Stripes, wainscot: 110);
        Shadow(500, 740, Crow(), 12, 12, depth: .95f);
        Gleam(1090, 500, 700, 640, .7f, warm: true);
        Murk(950, 460, 1000, .8f);
        Paste(1560, 590, OpenSash(260, 440).AtNight().Unlit().Pale.Oval(0, 104, 92), .06f, 1.05f);
        Paste(1570, 584, Crow(Bird.Stands), .02f, 2.4f).Flip();

        At(1130, 790, Desk().Put(ManorStudy.Manuscript(), -110, 164).Put(Candle(), 30, 164).Put(Books(4), 130, 164));
        At(790, 788, Chair());
        var writing = Pose.Seated with { Lean = 20, Nod = 16, NearHand = new(104, -52) };
        // The loop moves his near hand between 104,-52 and 122,-48, so he seems to write along the
        // line.
        Bystander(810, 794, Ep8Cast.zavavir)
            .Does(new Move("Idle", 1.6f, writing, writing with { NearHand = new(122, -48) }) { Loops = true, Facing = Facing.Right });
        // Remainders make the seven sheets look dropped at random while each keeps its place.
        // Sheet 0 lies at 480,812, sheet 1 at 703,841 and sheet 2 at 856,830.
        for (var sheet = 0; sheet < 7; sheet++)
            Paste(480 + sheet * 170 + sheet * 53 % 70, 812 + sheet * 29 % 40, new Cut().Pale.Shape("-40,0 30,-6 48,14 6,12 -20,24"), .1f);

        Runs(
            new ep8_room_m1Study_Component
            {
                ZAVAVIR_1 = "STUDY_ZAVAVIR_1",
                ZAVAVIR_2 = "STUDY_ZAVAVIR_2",
                ZAVAVIR_3 = "STUDY_ZAVAVIR_3",
            }
        );
        Remembered();
    }
}
