namespace Lantern.Rooms;

/// <summary>The road ends at a gate; the coachman turns back.</summary>
public sealed class ep1_entrance : RoomScene
{
    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.traveller];

    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .14f;
        Width = 2700;
        Backlight(2000, 240, 1900, .82f);
        Moon(2400, 150, 70);
        Clouds(190, .7f, 2, 8);
        Hill(.56f, "0,450 ~600,410 ~1200,480 ~1700,440 2700,470");
        Hill(.42f, "0,580 ~500,540 ~1100,570 ~1600,520 ~1900,410 ~2300,410 2700,500");
        Hang(2100, 410, Manor()).Size(.82f).Tone(.16f);
        Hang(1810, 470, Tree(380, 6, -.4f)).Tone(.26f);
        Hang(2460, 470, Tree(400, 2, .5f)).Tone(.26f);
        Fog(430, 640, .6f);
        Meadow();
        Hang(1700, 626, Gate(330, 340)).Tone(.16f);
        Hang(1280, 622, GardenWall(800, 170)).Tone(.24f);
        Hang(2290, 622, GardenWall(1270, 170, 5)).Tone(.24f);
        Hang(330, 630, Tree(700, 3)).Tone(.28f);
        Hang(900, 630, Tree(600, 8, .3f)).Tone(.3f);
        Fog(560, 740, .45f, 2);

        // the coach goes home without being asked
        Cut[] trot = [.. Enumerable.Range(0, 8).Select(step => Cab(step / 8f))];
        var cab = At(600, 745, trot[0], "foreground").Flat().Size(1.3f).Tone(.08f).Flip();
        var leaves = cab.Cue.Goes(time => new(600 - Gone(time), 745)).Looks(time => Cue.InTurn(trot, Gone(time) / 26));
        cab.State("HorseMove", 6, [leaves]).Sounds("HorseMove", 0, "FX_COACH_LEAVES");

        var flock = new Flock(this);
        Always(12, [.. Enumerable.Range(0, 7).Select(crow => flock.Circles(.55f, 2100, 110 + crow * 14, 220 + crow * 30, crow % 2 == 0 ? 6 : 12))]);
        Front(420, 1150, Bush(560, 4)).Size(1.5f);
        Front(2560, 1130, Bush(620)).Size(1.7f);

        // the view goes up to the house, and the title stands before it in the dark
        CameraObject.State("CameraMove", 4, [CameraObject.Cue.Goes(time => new(960 + (Picture.Width - 1920) * Easing.Between(time, 0, 2.8f), 540))]);
        ChapterCard("blackscreen", Emblems.Vignette(Manor().Sized(.42f).Raised(24))).Hidden();

        Spawn<ep1_trainStation>(1130, 790);
        Runs(new ep1_room_entrance_Component { Spawnpoints = Spawns, wp1 = Point(1660, 720) });
    }

    static float Gone(float time) => 150 * time + 36 * time * time;
}
