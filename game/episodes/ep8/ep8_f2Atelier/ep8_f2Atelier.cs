namespace Lantern.Rooms;

/// <summary>A memory: the theatre's workshop, where Roro saws waves for Rirevezer. At first only the wave is seen, from close by.</summary>
public sealed class ep8_f2Atelier : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(1500, 360, 1200, .9f);
        Floor();
        Wall(Cover.Panels);
        Hang(1500, 480, SashWindow(220, 360));
        Stand(400, Canvases());
        At(820, 740, Table(300, 110)).On(0, Waves(260));
        Bystander(600, 744, Regulars.Roro, Facing.Right, Pose.Pick).Speaks();

        // he turns to the window, on the right
        Bystander(1220, 720, Regulars.Rirevezer, Facing.Left, name: "GFX_RIREVEZER")
            .Does(new Move("Idle-right", .6f, Pose.Idle, Pose.Idle with { Nod = 12 }) { Facing = Facing.Right })
            .Speaks();

        var wave = Card("GFX_ATELIER_WAVE", new Cut().Tone(.5f).Box(-960, -540, 1920, 1080).Put(Waves(700, 90), 0, -120, 2.4f)).NotSaved();
        Runs(new ep8_room_f2Atelier_Component { FULL_IMAGE = wave });
        Remembered();
    }
}
