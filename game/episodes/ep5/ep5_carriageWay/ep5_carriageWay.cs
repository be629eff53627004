namespace Lantern.Rooms;

/// <summary>A cab at the kerb, which leaves for the asylum.</summary>
public sealed class ep5_carriageWay : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(960, 300, 1300);
        Floor(Ground.Cobbles);
        for (var house = 0; house < 6; house++)
            Stand(160 + house * 320, House(seed: house, lit: house % 2));
        At(380, 660, StreetLamp());
        Runs(
            new ep5_room_carriageWay_Component
            {
                CarriageCutScene = At(900, 760, Cab())
                    .Moves(
                        "LaunchCTS",
                        9,
                        1500,
                        0,
                        false,
                        [.. Enumerable.Repeat(new[] { Cab(), Cab(.25f), Cab(.5f), Cab(.75f) }, 12).SelectMany(steps => steps)]
                    ),
            }
        );
    }
}
