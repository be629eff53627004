namespace Lantern.Rooms;

/// <summary>A room in which an episode can ask how it is to be played. Each of its words is a thing that can be touched.</summary>
partial class general_options
{
    const float Captions = 640,
        Values = 1240;

    protected override void Write()
    {
        Hang(960, 850, new Cut().Deep.Shape("-880,0 880,0 900,20 900,1000 880,1020 -880,1020 -900,1000 -900,20"));
        var language = Switch("INT_LANGUAGE_OPTION", 230, "LANGUAGE_OPTION", "OPTIONS_SPANISH", "OPTIONS_ENGLISH");
        var fullScreen = Switch("INT_FULLSCREEN_OPTION", 310, "FULLSCREEN_OPTION");
        var captions = Switch("INT_CLOSEDCAPTIONS_OPTION", 390, "CLOSEDCAPTION_OPTION");
        var letters = Switch("INT_DYSLEXIA_OPTION", 470, "DYSLEXIA_OPTION");
        Volume("INT_EFFECTS", 550, "EFFECTVOLUME_OPTION");
        Volume("INT_MUSIC", 630, "MUSICVOLUME_OPTION");
        var restore = new KO2_options_restoreDefaultSettings_Component
        {
            INT_LANGUAGE = language,
            INT_FULLSCREEN = fullScreen,
            INT_CLOSEDCAPTION = captions,
            INT_DYSLEXIA = letters,
        };
        Plays(
            new KO2_options_Component
            {
                FT_OPTIONS = Text(960, 140, 60),
                FT_LANGUAGE = Text(Captions, 230),
                FT_FULLSCREEN = Text(Captions, 310),
                FT_CLOSEDCAPTIONS = Text(Captions, 390),
                FT_DYSLEXIA_FRIENDLYFONTS = Text(Captions, 470),
                FT_EFFECTSVOLUME = Text(Captions, 550),
                FT_MUSICVOLUME = Text(Captions, 630),
                INT_LANGUAGE_OPTION = language,
                INT_FULLSCREEN_OPTION = fullScreen,
                INT_CLOSEDCAPTIONS_OPTION = captions,
                INT_DYSLEXIA_OPTION = letters,
                INT_RESTOREDEFAULTSETTINGS = Word("INT_RESTOREDEFAULTSETTINGS", 960, 720, restore),
                INT_BACK = Word("INT_BACK", 960, 800, new General_back_to_menu_Component()),
            }
        );
    }

    Thing Word(string name, float x, float y, GraphComponent graph)
    {
        var word = Text(x, y, name: name);
        word.Outline = Geometry.Box(x - 240, y - 36, x + 240, y + 36);
        return word.Hot(graph).AtOnce();
    }

    Thing Switch(string name, float y, string flag, string on = "OPTIONS_ENABLED", string off = "OPTIONS_DISABLED") =>
        Word(
            name,
            Values,
            y,
            new KO2_options_switch_Component
            {
                OPTION_FLAG = flag,
                TRUE_OPTION_TEXT = on,
                FALSE_OPTION_TEXT = off,
            }
        );

    /// <summary>The knob lies on a line whose places are pixels.</summary>
    void Volume(string name, float y, string flag)
    {
        var line = Point(Values, y);
        line.Object.LocalScale = new(1 / Sprite.Unit);
        Hang(Values, y + 3, new Cut().Accent.Box(-165, 0, 330, 5));
        var knob = Hang(Values, y, new Cut().Flame.Oval(0, 0, 17, 17), name + "_KNOB");
        knob.Object.SetParent(line, keepsPlace: false);
        knob.Object.LocalScale = new(Sprite.Unit);
        Step(name + "_LESS", -230, "-13,0 10,-17 4,0 10,17", adds: false);
        Step(name + "_MORE", 230, "13,0 -10,-17 -4,0 -10,17", adds: true);

        void Step(string step, float aside, string arrow, bool adds) =>
            Hang(Values + aside, y, new Cut().Pale.Shape(arrow), step)
                .Hot(
                    new KO2_options_slider_Component
                    {
                        FLAG_NAME = flag,
                        ADD = adds,
                        Slider_to_move = knob,
                    }
                )
                .AtOnce();
    }
}
