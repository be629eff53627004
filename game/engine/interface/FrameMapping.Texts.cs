namespace Lantern;

// What the parts of a controller do. Each label is found by its name; each kind of controller has labels of its own.
public sealed partial class FrameMapping
{
    const string Xbox = "Xbox",
        Ps4 = "Ps4",
        Joycons = "Switch",
        Pro = "ProController";

    static readonly (string Term, string[] Labels)[] labels =
    [
        ("OPTS_MAPPING_FAST_MOVE_CURSOR", Each("AnalogicLeftText", Xbox, Ps4, Joycons, Pro)),
        ("OPTS_MAPPING_SLOW_MOVE_CURSOR", Each("AnalogicRightText", Xbox, Ps4, Joycons, Pro)),
        ("OPTS_MAPPING_MOVE_CURSOR", ["AnalogicTextSwitch"]),
        ("OPTS_MAPPING_SELECT_CONV_CHOICE", Each("DirectionalPadText", Xbox, Ps4, Joycons, Pro)),
        ("OPTS_MAPPING_PAUSE", [.. Each("StartText", Xbox, Ps4, Joycons, Pro), "StartOneJoyconTextSwitch"]),
        (
            "OPTS_MAPPING_GENERIC_INTERACTION",
            [
                .. Each("AButtonText", Xbox, Ps4, Joycons, Pro),
                .. Each("LBText", Xbox),
                .. Each("RBText", Xbox),
                .. Each("L1Text", Ps4),
                .. Each("R1Text", Ps4),
                .. Each("LText", Joycons, Pro),
                .. Each("RText", Joycons, Pro),
                "XButtonTextSwitch",
            ]
        ),
        ("OPTS_MAPPING_ICON_REVEALER", [.. Each("YButtonText", Xbox, Ps4, Joycons, Pro), .. Each("SelectText", Joycons, Pro), "BButtonTextSwitch"]),
        ("OPTS_MAPPING_LEFT_INV_SWAP", ["LTTextXbox", "L2TextPs4", .. Each("ZLText", Joycons, Pro), "SLTextSwitch"]),
        ("OPTS_MAPPING_RIGHT_INV_SWAP", ["RTTextXbox", "R2TextPs4", .. Each("ZRText", Joycons, Pro), "SRTextSwitch"]),
    ];

    static string[] Each(string part, params string[] controllers) => [.. controllers.Select(controller => part + controller)];

    /// <summary>Those of all controllers: another one may be plugged in at any time.</summary>
    void localizeTexts()
    {
        Title.Text = Locale.Localize("OPTS_GAMEPAD_CONTROLS").ToUpperInvariant();
        BackButtonText?.Text = Locale.Localize("OPTS_BACK");
        foreach (var label in Object.GetAllBelow<Label>(inactive: true))
        {
            var term = Array.Find(labels, entry => entry.Labels.Contains(label.Object.Name)).Term;
            if (term != null)
                label.Text = Locale.Localize(term);
        }
    }
}
