namespace Lantern.Rooms;

/// <summary>Zavavir's grave: Varaza, a vicar, one wreath, and crows in rows. Nobody is played here.</summary>
public sealed class ep2_burialIntro : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1200, 300, 1400);
        Meadow();
        Stand(1600, Church());
        Stand(240, Tree());
        At(1000, 740, Tomb());
        Bystander(780, 770, Regulars.Varaza, Facing.Right, Pose.Idle with { Nod = 16 });
        At(1220, 750, People.Clerk.Draw(Pose.Reading)).Flip();
        for (var crow = 0; crow < 12; crow++)
            At(120 + crow % 6 * 90 + crow / 6 * 40, 720 + crow / 6 * 70, Crow(Bird.Stands));

        Runs(new ep2_room_burialIntro_Component());
    }
}
