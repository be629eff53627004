namespace Lantern.Rooms;

/// <summary>Four pictures, each nearer: the hut, its boarded window, the door, the crows on the roof.</summary>
public sealed class ep5_ending : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Afterglow;
        Backlight(960, 520, 1400, .9f);
        Runs(
            new ep5_room_ending_Component
            {
                IMAGE1 = Shot("IMAGE1", Knoll(2000).Put(House(420, 380, lit: 0), 0, 140)),
                IMAGE2 = Shot("IMAGE2", SashWindow().Put(Planks(), 0, 40).Sized(2.4f)),
                IMAGE3 = Shot("IMAGE3", PlankDoor().Sized(2)),
                IMAGE4 = Shot("IMAGE4", new Cut().Shape("-1000,0 -700,400 700,400 1000,0")),
                Zizuvuraz_Knocking = Hang(700, 1080, People.Zizuvuraz.Draw(Pose.Reach).Sized(2), "Zizuvuraz_Knocking").NotSaved(),
                Crows1 = Hang(960, 680, Row(Crow()), "Crows1").NotSaved(),
                CrowsFinal = Hang(960, 1400, Row(FlyingCrow()), "CrowsFinal").Moves("flying", .8f, 200, -1300),
            }
        );
    }

    static Cut Row(Cut bird) => new Cut().Repeat(9, (row, seat) => row.Put(bird, seat * 150 - 600, 0));

    ObjectBuilder Shot(string name, Cut picture) => Hang(960, 1080, picture, name).NotSaved();
}
