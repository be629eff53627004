namespace Lantern.Rooms;

/// <summary>The night of the oath: three boys wait under the eye, one of them in the dark.</summary>
public sealed class ep2_secretRoomRmb : Ep2OathRoom
{
    protected override void Build()
    {
        Furnish();
        var zavavir = Person(1200, 730, Ep2Cast.zavavirRmb, Facing.Left).Speaks();
        Bystander(1400, 700, Ep2Cast.ziridurRmb, Facing.Left).Speaks();
        Point(1780, 480).Speaks("Roro", Regulars.Roro.Voice);
        Person(-150, 740, Ep2Cast.monsignorYoung with { Figure = People.YoungVerare with { Held = Held.Lamp } }).Speaks();

        Flash("Flash_SecretRoomRMB", white: true);
        Spawn<ep2_basement>(200, 780);
        Runs(
            new ep2_room_secretRoomRmb_Component
            {
                Spawpoints = Spawns,
                wp_entrance = Point(920, 770),
                wp_entrance_monsignor = Point(560, 740),
                lp_zavavir = zavavir,
            }
        );
        Remembered();
    }
}
