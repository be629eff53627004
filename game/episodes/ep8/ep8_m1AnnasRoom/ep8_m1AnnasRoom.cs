namespace Lantern.Rooms;

/// <summary>A memory: under the slope of the roof, the light of an open window reaches across the floor to where Anna lies worn out.</summary>
public sealed class ep8_m1AnnasRoom : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Depth(back: 680, far: .82f, near: 1.04f, vanishing: 900, tone: .08f);
        Glare = .2f;
        Backlight(560, 300, 1300, .3f);
        var back = WallAlong("-20,680 1940,680", 900, .46f, .26f, Cover.Paper, wainscot: 110);
        Paving(Ground.Boards, "-20,680 1940,680 1940,1080 -20,1080", .44f, .24f, turn: -35);
        Mass(.03f, "900,-10 1940,-10 1940,500", low: .12f, Cover.Planks);
        Mass(.03f, "-20,-10 380,-10 -20,300", low: .12f, Cover.Planks);
        var window = OpenSash(340, 540).Unlit();
        Ray("720,110 720,550 1120,680 1680,680 1680,480", .7f, .45f);
        Shine(back, .3f, 150, window, reach: .4f, aside: .9f, power: .8f);
        Hang(back, .3f, 150, window.AtNight().Pale.Oval(50, 150, 76));

        // the bed is behind him to the right, the window to the left
        Spawn<ep8_attic>(760, 800);
        Point(640, 720, "RP_window");
        Paste(1720, 716, Nightstand().Muted(), .1f, .9f);
        Paste(1400, 720, IronBed(), .06f).Flip();
        Paste(1490, 600, People.Anna.Draw(Pose.SittingOnFloor with { Lean = -24, Nod = 26 }), .06f, .9f).Flip().Speaks("Anna", Regulars.Anna.Voice);
        Paste(1350, 668, new Cut().Accent.Shape("-140,0 ~-146,80 ~-70,122 ~30,112 ~130,124 150,0").Shade.Taper(3, 14, "20,110 ~0,60 10,0"), .06f);
        Hang(1186, 526, Crow().Sized(1.8f), "GFX_CROW")
            .NotSaved()
            .Moves("crow-fly-away", 1.6f, -1500, -300, frames: [.. Enumerable.Range(0, 10).Select(Flapping)]);
        Walk = "300,700 1100,700 1140,750 1700,750 1700,835 300,835";

        var closer = Track.Numbers<Camera>((camera, half) => camera.HalfHeight = half, (0, 5), (3, 3));
        Runs(
            new ep8_room_m1AnnasRoom_Component
            {
                SpawnPoints = Spawns,
                RP_Point_bed = Point(1030, 770),
                camera = CameraObject.State("twirl_effect", new Animation(3) { Also = [closer] }),
                ZAVAVIR_1 = "WINDOW_ZAVAVIR_1",
                ZAVAVIR_2 = "WINDOW_ZAVAVIR_2",
                ZAVAVIR_3 = "WINDOW_ZAVAVIR_3",
            }
        );
        Remembered();
    }

    static Cut Flapping(int beat) => new Cut().Put(FlyingCrow(beat % 2 * 2 - 1), size: 1.8f, flip: true);
}
