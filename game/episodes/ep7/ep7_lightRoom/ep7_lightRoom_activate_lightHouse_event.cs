/*
 * Turns the flags of the repair into the lamp's state and into the lines about it. The room's
 * other graphs reach it only through events: ACTIVATE_LIGHTHOUSE sets GFX_LIGHT, and each of the
 * two inspect events picks one of four thoughts from a pair of flags.
 */
namespace Lantern.Graphs;

/// <summary>Keeps the lamp in step with what has been mended, and says how far the work has come. Each line gives control back itself.</summary>
public sealed class ep7_lightRoom_activate_lightHouse_event : Graph
{
    public ep7_lightRoom_activate_lightHouse_event()
    {
        OnCustomEvent("ACTIVATE_LIGHTHOUSE", Activate);
        OnCustomEvent("INSPECT_MACHINE_EVENT", DescribeMachine);
        OnCustomEvent("INSPECT_LIGHT_EVENT", DescribeLight);
    }

    /// <summary>
    /// With neither flag set the lamp keeps the state it has. LIGHTHOUSE_WORKING needs both, and
    /// the room outside reads it to set the wicker man burning.
    /// </summary>
    async Chain Activate()
    {
        var (turns, shines) = (FlagBoolCheck("MACHINERY_FIXED"), FlagBoolCheck("SPOTLIGHT_ON"));
        if (turns && shines)
        {
            FlagBoolSet("LIGHTHOUSE_WORKING", true);
            _ = SetState("GFX_LIGHT", "On");
        }
        else if (turns)
            _ = SetState("GFX_LIGHT", "Rotor-on");
        else if (shines)
            _ = SetState("GFX_LIGHT", "Light-on");
    }

    /// <summary>
    /// Reads the flags when the event arrives, so oil or gear must be recorded before it is sent.
    /// </summary>
    Chain DescribeMachine() =>
        (FlagBoolCheck("OIL_ON_MACHINE"), FlagBoolCheck("GEAR_INSTALLED")) switch
        {
            (true, true) => ThinkInCutscene("MACHINE_FIXED"),
            (true, false) => ThinkInCutscene("ONLY_OIL_APPLIED"),
            (false, true) => ThinkInCutscene("ONLY_GEAR_INSTALLED"),
            _ => ThinkInCutscene("MACHINE_BROKEN"),
        };

    /// <summary>
    /// The light comes first in this pair and the machinery second: a lamp that shines but stands
    /// still gives SPOTLIGHT_ON.
    /// </summary>
    Chain DescribeLight() =>
        (FlagBoolCheck("SPOTLIGHT_ON"), FlagBoolCheck("MACHINERY_FIXED")) switch
        {
            (true, true) => ThinkInCutscene("LIGHTROOM_ON"),
            (true, false) => ThinkInCutscene("SPOTLIGHT_ON"),
            (false, true) => ThinkInCutscene("LIGHT_ROTOR_ON"),
            _ => ThinkInCutscene("LIGHTROOM_OFF"),
        };
}
