namespace Lantern.Rooms;

/// <summary>The gallery of Lantern House: a drowned ruin, and through the mask the same place on the night of the play.</summary>
public sealed class ep8_theatre : RoomScene
{
    protected override void Build()
    {
        Width = 2400;
        Mood = Moods.Verdigris;
        Backlight(1300, 300, 1300, .7f);
        Floor(Ground.Slabs);
        FloorMaterial = "FS_WATER";

        // ruin and whole theatre lie over one floor: nothing of either may stand in his way
        PictureGroup("GFX_FAKE_THEATRE", () => Paste(1300, 620, Arcade(1500, 600), .3f));
        PictureGroup("GFX_BACKGROUND_THEATRE", () => Whole("0,0 2400,0 2400,620 0,620", .55f)).Hidden();
        PictureGroup("GFX_FLOOR_THEATRE", () => Whole("0,620 2400,620 2400,1080 0,1080", .25f)).Hidden();
        Front(1500, 1120, Rock(700, 200), "GFX_FAKE_FOREGROUND_THEATRE");
        Particles(600, 600, Weather.Smoke(), "Fog-1_1");
        Particles(1100, 620, Weather.Smoke(), "Fog-1_2");
        Particles(1600, 600, Weather.Smoke(), "Fog-2_1");
        Particles(2100, 620, Weather.Smoke(), "Fog-2_2");
        Stand(1400, Rock(420, 220), "INT_DECO_THEATRE_RUINS").Hotspot();
        Hang(1400, 0, Chandelier(), "INT_DECO_THEATRE").Hidden().Hotspot();

        var poster = Hang(640, 440, Ep8Items.Poster().Sized(2), "GFX_POSTER");
        poster.Hotspot(
            "INT_POSTER",
            new ep8_theatreGallery_poster_React_Component { Poster = FullImage(Ep8Items.Poster().Sized(5)), DelayBtwThinkAndPoster = .3f }
        );
        poster.AcceptsItems("CMB_POSTER", ("INV_JAW", "POSTER_ON_WALL"));

        LeftEdge.LeadsTo<ep8_hub1>();
        Stand(1000, Curtained(), "DOOR_THEATRE_THEATRESTAGE").Hidden().LeadsTo<ep8_theatreStage>().StandsOpen();
        Stand(1800, Curtained(), "DOOR_THEATRE_THEATRESTAGE_2").Hidden().LeadsTo<ep8_theatreStage>().StandsOpen();
        Runs(new ep8_room_theatreGallery_Component { SpawnPoints = Spawns });
    }

    void Whole(string outline, float tone)
    {
        Mood = Moods.Plush;
        Mass(tone, outline);
    }
}
