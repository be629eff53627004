/*
 * Builds the options screen: labels on the left, touchable values on the right, and two volume
 * lines with a knob and arrows. The four switches are made first, because the restore graph and
 * the room's own graph must both be given the same objects to write on. The texts themselves come
 * from KO2_options when the room runs, while each switch and arrow carries a graph that changes
 * one flag.
 */
namespace Lantern.Rooms;

/// <summary>A room in which an episode can ask how it is to be played. Each of its words is a thing that can be touched.</summary>
public sealed class general_options : MenuRoom
{
    const float Captions = 660,
        Values = 1290;

    protected override void Write()
    {
        Hang(960, 870, Board()).Tone(.14f);
        Canvas.Add("flourish", 730, 176, 460, 40).Picture(PanelBackgrounds.Flourish);
        var language = Switch("INT_LANGUAGE_OPTION", 300, "LANGUAGE_OPTION", "OPTIONS_SPANISH", "OPTIONS_ENGLISH");
        var fullScreen = Switch("INT_FULLSCREEN_OPTION", 380, "FULLSCREEN_OPTION");
        var captions = Switch("INT_CLOSEDCAPTIONS_OPTION", 460, "CLOSEDCAPTION_OPTION");
        var letters = Switch("INT_DYSLEXIA_OPTION", 540, "DYSLEXIA_OPTION");
        Volume("INT_EFFECTS", 620, "EFFECTVOLUME_OPTION");
        Volume("INT_MUSIC", 700, "MUSICVOLUME_OPTION");
        var restore = new KO2_options_restoreDefaultSettings_Component
        {
            INT_LANGUAGE = language,
            INT_FULLSCREEN = fullScreen,
            INT_CLOSEDCAPTION = captions,
            INT_DYSLEXIA = letters,
        };
        Runs(
            new KO2_options_Component
            {
                FT_OPTIONS = Text(960, 138, 66),
                FT_LANGUAGE = Text(Captions, 300),
                FT_FULLSCREEN = Text(Captions, 380),
                FT_CLOSEDCAPTIONS = Text(Captions, 460),
                FT_DYSLEXIA_FRIENDLYFONTS = Text(Captions, 540),
                FT_EFFECTSVOLUME = Text(Captions, 620),
                FT_MUSICVOLUME = Text(Captions, 700),
                INT_LANGUAGE_OPTION = language,
                INT_FULLSCREEN_OPTION = fullScreen,
                INT_CLOSEDCAPTIONS_OPTION = captions,
                INT_DYSLEXIA_OPTION = letters,
                INT_RESTOREDEFAULTSETTINGS = Word("INT_RESTOREDEFAULTSETTINGS", Captions, 815, restore),
                INT_BACK = Word("INT_BACK", Values, 815, new General_back_to_menu_Component()),
            }
        );
        // Words that can be touched become gold, plain labels cream. This goes over the things
        // made so far, so it has to come after every Text and Word.
        foreach (var text in Things.Select(thing => thing.Object.Get<FloatingText>()).OfType<FloatingText>())
            text.TextColor = text.Object.Get<InteractiveObject>() == null ? UiColors.Cream : Gold;
    }

    /// <summary>
    /// The flame box reaches 2 further than the deep one on each side, which leaves a thin border.
    /// </summary>
    static Cut Board() => new Cut().Flame.Box(-682, -2, 1364, 634).Deep.Box(-680, 0, 1360, 630).Slit.Box(-620, 108, 1240, 2);

    ObjectBuilder Word(string name, float x, float y, GraphComponent graph)
    {
        var word = Text(x, y, name: name);
        // The area to touch is 480 by 72 around the middle, however long the word is in either
        // language. Switches stand 80 apart, so 8 is left between neighbours; a taller box or
        // closer rows would make them overlap.
        word.Outline = Geometry.Box(x - 240, y - 36, x + 240, y + 36);
        return word.Hotspot(graph).WithoutWalking();
    }

    ObjectBuilder Switch(string name, float y, string flag, string on = "OPTIONS_ENABLED", string off = "OPTIONS_DISABLED") =>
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
        var knob = Hang(Values, y, new Cut().Flame.Oval(0, 0, 17, 17), name + "_KNOB").With(new VolumeKnob { Flag = flag });
        // The old place is dropped because VolumeKnob and the slider set a local one, counted from
        // the middle of the line.
        knob.Object.SetParent(line, keepsPlace: false);
        // Undoes the line's scale for the knob's own picture: 1 / Unit times Unit is 1, so the
        // knob keeps its size while its places stay in pixels.
        knob.Object.LocalScale = new(Sprite.Unit);
        Step(name + "_LESS", -230, "-13,0 10,-17 4,0 10,17", adds: false);
        Step(name + "_MORE", 230, "13,0 -10,-17 -4,0 -10,17", adds: true);

        // Both arrows get the same flag and knob and differ in direction. At 230 from the middle
        // they stand clear of the line, which ends at 165.
        void Step(string step, float aside, string arrow, bool adds) =>
            Hang(Values + aside, y, new Cut().Pale.Shape(arrow), step)
                .Hotspot(
                    new KO2_options_slider_Component
                    {
                        FLAG_NAME = flag,
                        ADD = adds,
                        Slider_to_move = knob,
                    }
                )
                .WithoutWalking();
    }
}
