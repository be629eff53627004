namespace Lantern.Rooms;

/// <summary>The night of the oath: small boys round three candle ends, under an eye far too large for them; one keeps to the dark.</summary>
public sealed class ep2_secretRoomRmb : Ep2OathRoom
{
    protected override void Build()
    {
        Apse();
        Gleam(1040, 720, 1300, 420, .5f, warm: true);
        Murk(1000, 600, 1000, .6f);
        Shadow("1560,700 1660,170 1750,440 1750,700 1900,840 1640,840", .6f);
        foreach (var boy in new[] { "VarazaRmb", "ZavavirRmb" })
            ShadowOnWall(boy, 1040, Foot, 1.5f, .36f);
        ShadowOnWall("MonsignorYoung", 900, Foot + 40, 1.8f, .45f);
        Paste(EyeX, EyeY, Ep2Cellar.ChalkEye().Put(Ep2Cellar.Iris()), 0);

        // how they reached so high, and what they saw by
        Paste(1500, Foot, Ladder(620).Leaning(-.2f), .16f, .8f);
        foreach (var (x, y, height) in new[] { (1000, 740, 30), (1046, 728, 52), (1084, 746, 18) })
            At(x, y, Candle(height).Unlit().Box(-12, -4, 24, 6).Sized(1.3f)).Flat();

        var zavavir = Person(1220, 776, Ep2Cast.zavavirRmb, Facing.Left).Does(Ep2SchoolMoves.RaisesHand()).Speaks();
        Bystander(1420, 750, Ep2Cast.ziridurRmb, Facing.Left, name: "GFX_ZIRIDUR_SWEARS").NotSaved().Does(Ep2SchoolMoves.RaisesHand()).Speaks();
        Bystander(1660, 730, Regulars.Roro, Facing.Left, Pose.SittingOnFloor, "GFX_RORO_SWEARS")
            .NotSaved()
            .Does(Ep2SchoolMoves.RaisesHand(sitting: true))
            .Speaks("Roro");
        Person(-150, 770, Ep2Cast.monsignorYoung with { Figure = People.YoungVerare with { Held = Held.Lamp } }).Speaks();

        Flash("Flash_SecretRoomRMB", white: true);
        Spawn<ep2_basement>(200, 780);
        Runs(
            new ep2_room_secretRoomRmb_Component
            {
                Spawpoints = Spawns,
                wp_entrance = Point(850, 790),
                wp_entrance_monsignor = Point(560, 770),
                lp_zavavir = zavavir,
            }
        );
        Remembered();
    }
}
