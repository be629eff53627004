namespace Lantern.Rooms;

/// <summary>The road ends at a gate; the coachman turns back.</summary>
partial class ep1_entrance
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .25f;
        Width = 2700;
        Lit(1900, 260, 1250, .86f);
        Moon(2300, 150, 74);
        Clouds(210, .74f, 2, 8);
        Hill(.62f, "0,470 ~600,430 ~1200,470 ~1900,250 ~2300,260 2700,420");
        Hang(1990, 300, House(300, 300, 5, 1, Roof.Pointed)).Tone(.34f);
        Hang(1800, 330, Tree(330, 6, -.4f)).Tone(.44f);
        Hang(2190, 330, Tree(360, 2, .5f)).Tone(.44f);
        Hill(.50f, "0,560 ~500,520 ~1100,560 ~1700,500 ~2300,480 2700,540");
        Fog(380, 620, .85f);
        Meadow();
        Hang(2050, 626, Gate(330, 380)).Tone(.26f);
        Hang(1560, 620, GardenWall(1010, 250)).Tone(.30f);
        Hang(2540, 620, GardenWall(1010, 250, 5)).Tone(.30f);
        Hang(700, 640, Tree(700, 3)).Tone(.28f);
        Hang(1010, 630, Tree(560, 8, .3f)).Tone(.32f);
        Fog(520, 760, .7f, 2);

        // the coach goes home without being asked
        var coach = new Cut().Put(Coach(), -190).Put(Horse(.5f), 130);
        At(470, 740, coach, "foreground").Flat().Moves("HorseMove", 6, -1500, 0).Flip();

        Front(420, 1120, Bush(560, 4)).Size(1.5f);
        Front(2560, 1110, Bush(620)).Size(1.7f);
        Front(1250, 1120, Bush(480, 6)).Size(1.3f);

        // the view goes up to the house, and the title stands before it in the dark
        Eye.Moves("CameraMove", 3, Picture.Width - 1920, 0);
        Blackout("blackscreen");
        Text(Picture.Width - 960, 470, 92, "FT_CHAPTER_TITLE");
        Text(Picture.Width - 960, 590, 44, "FT_CHAPTER_SUBTITLE");
        Spawn<ep1_trainStation>(760, 790);
        Plays(new ep1_room_entrance_Component { Spawnpoints = Spawns, wp1 = Point(1330, 760) });
    }
}
