namespace Lantern;

// What the parts of a controller do. Each label is found by its name; each kind of controller has labels of its own.
public sealed partial class FrameMapping
{
    static readonly (string Term, string[] Labels)[] labels =
    [
        ("OPTS_MAPPING_FAST_MOVE_CURSOR", ["AnalogicLeftTextXbox", "AnalogicLeftTextPs4", "AnalogicLeftTextSwitch", "AnalogicLeftTextProController"]),
        ("OPTS_MAPPING_SLOW_MOVE_CURSOR", ["AnalogicRightTextXbox", "AnalogicRightTextPs4", "AnalogicRightTextSwitch", "AnalogicRightTextProController"]),
        ("OPTS_MAPPING_MOVE_CURSOR", ["AnalogicTextSwitch"]),
        ("OPTS_MAPPING_SELECT_CONV_CHOICE", ["DirectionalPadTextXbox", "DirectionalPadTextPs4", "DirectionalPadTextSwitch", "DirectionalPadTextProController"]),
        ("OPTS_MAPPING_PAUSE", ["StartTextXbox", "StartTextPs4", "StartTextSwitch", "StartTextProController", "StartOneJoyconTextSwitch"]),
        ("OPTS_MAPPING_GENERIC_INTERACTION", ["AButtonTextXbox", "AButtonTextPs4", "AButtonTextSwitch", "AButtonTextProController", "XButtonTextSwitch"]),
        ("OPTS_MAPPING_GENERIC_INTERACTION", ["LBTextXbox", "L1TextPs4", "LTextSwitch", "LTextProController"]),
        ("OPTS_MAPPING_GENERIC_INTERACTION", ["RBTextXbox", "R1TextPs4", "RTextSwitch", "RTextProController"]),
        ("OPTS_MAPPING_ICON_REVEALER", ["YButtonTextXbox", "YButtonTextPs4", "YButtonTextSwitch", "YButtonTextProController", "BButtonTextSwitch"]),
        ("OPTS_MAPPING_BACK", ["BButtonTextXbox", "BButtonTextPs4", "BButtonTextProController"]),
        ("OPTS_MAPPING_TWICE", ["TwiceText"]),
        ("OPTS_MAPPING_ICON_REVEALER", ["SelectTextSwitch", "SelectTextProController"]),
        ("OPTS_MAPPING_LEFT_INV_SWAP", ["LTTextXbox", "L2TextPs4", "ZLTextSwitch", "ZLTextProController", "SLTextSwitch"]),
        ("OPTS_MAPPING_RIGHT_INV_SWAP", ["RTTextXbox", "R2TextPs4", "ZRTextSwitch", "ZRTextProController", "SRTextSwitch"]),
    ];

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
