namespace Lantern.Rooms;

/// <summary>A dreamt stage, seen from the flies down: a child's bed, and the gauzes that are let down before it.</summary>
public sealed class ep4_veil : RoomScene
{
    const int Flies = 640;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        Height = Scene.Height + Flies;
        Backlight(960, 400, 1000, .6f);
        Floor();
        Hang(960, -Flies, BareLamp(420));
        At(1020, 680, Bed(260));
        Bystander(1400, 660, Regulars.Rirevezer, Facing.Left).Speaks();

        // each hides more of the bed than the last
        for (var veil = 2; veil <= 5; veil++)
            At(960, 690 + 20 * veil, new Cut().Shade.Box(-200 - 80 * veil, 0, 400 + 160 * veil, 900), $"Veil{veil}").Flat().Hidden().NotSaved();
        Bystander(330, 820, Regulars.Varaza, Facing.AwayRight).Speaks();

        // the view begins in the flies, and sinks to the stage
        Runs(new ep4_room_veil_Component { ep4_camera = Point(960, Scene.Height / 2f - Flies), Camera_Position = default });
    }
}
