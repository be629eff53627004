namespace Lantern.Rooms;

/// <summary>That night, forty years ago: a road in fog, which becomes the theatre, which becomes its stage.</summary>
public sealed class ep8_coldOpen2 : Ep8Film
{
    protected override void Build()
    {
        Width = 3840;
        Mood = Moods.Velvet;
        Backlight(2880, 380, 1100);
        Floor();
        FloorMaterial = "FS_GRAVEL";

        PictureGroup("fog_bg", PaintRoad).NotSaved();
        var fog = Particles(1920, 500, Weather.Motes(3600, 700));

        // the camera rests on the last 1920 pixels: theatre and stage lie there
        PictureGroup("bg_theatre", () => Paste(2880, 0, Folds(1900, 620), .2f)).Hidden().NotSaved();
        PictureGroup("bg_stage", () => Paste(2880, 0, Folds(1900, 620), .55f)).Hidden().NotSaved();
        Obstacle("road_closed", "1880,600 1980,600 1980,900 1880,900").Hidden().NotSaved();
        Front(2880, 1110, Seats(13), "fg_theatre").Hidden().NotSaved();
        Front(2880, 1000, Footlights(15), "fg_stage").Hidden().NotSaved();
        Bystander(2880, 680, Regulars.YoungVaraza, pose: Pose.Reading, name: "varaza").Flat().Hidden().NotSaved();
        var look = new ep8_theatre_inspect_Component
        {
            teleport_point = Point(3150, 740),
            RP = Point(3600, 740),
            LP = Point(2500, 400),
        };
        Stand(2500, Curtained(420, 520), "int_theatre").Hidden().NotSaved().Hotspot(look);
        Point(2880, 0, "Courtains-anim").NotSaved().State("Close", 7, [Curtain("courtain-left", 2410, 1500), Curtain("courtain-right", 3350, 4260)]);

        // ten seconds of walking from where he begins, and so far right that the camera has reached its end
        var arrival = new ep8_coldOpen_trigger_Component
        {
            fog = fog,
            SpawnTheatre = Point(3700, 740),
            Enter_scene = Point(3250, 740),
            theatre_tint = new(1, .9f, .74f),
        };
        Area("TRG_THEATRE", 3050, 160, arrival).NotSaved();

        Point(0, 0, "rirevezer_tint").NotSaved().With(new CharacterTint { CharacterName = "Rirevezer", Tint = new(.8f, .84f, .9f) });
        BlackSheet("GFX_blackscreen_coldOpen").Fades("BlackscreenShow", .1f, 1, 1).Fades("BlackscreenShowing", 1, 0, 1).Fades("BlackscreenHiding", 1, 1, 0);
        ScreenText("RirevezerUI", 960, 520).NotSaved();
        var wind = Point(0, 0).LoopsSound("AMB_COLDOPEN").With(new QEVAudioSource());
        Runs(new ep8_room_coldOpen2_Component { SpawnPoint = Spawn<ep8_startoptions>(260, 740), Ambient = wind });
    }

    void PaintRoad()
    {
        Mood = Moods.Mist;
        Mass(.7f, "0,0 3840,0 3840,620 0,620", low: .5f);
        Mass(.3f, "0,620 3840,620 3840,1080 0,1080", low: .08f);
        for (var x = 900; x < 3840; x += 700)
            Paste(x, 622, StreetLamp(460), .2f);
    }

    Cue Curtain(string name, float shut, float open) =>
        Hang(shut, 0, Ep8Stagecraft.Tab(), name)
            .Size(1 / Picture.SizeAt(Picture.WallFoot))
            .OverPeople()
            .Hidden()
            .NotSaved()
            .Cue.Goes((0, open, 0), (1.5f, open, 0), (6.5f, shut, 0));
}
