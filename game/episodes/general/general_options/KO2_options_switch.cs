/*
 * Turns its flag round, stores it, and writes the word for the new value on its own object before
 * it reports that the reaction is done.
 */
namespace Lantern.Graphs;

/// <summary>Says on itself what it is switched to.</summary>
public sealed class KO2_options_switch : Graph
{
    public string OPTION_FLAG = "";
    public string TRUE_OPTION_TEXT = "";
    public string FALSE_OPTION_TEXT = "";

    public KO2_options_switch() => OnReact(Turn);

    async Chain Turn()
    {
        var isOn = !FlagBoolCheck(OPTION_FLAG);
        FlagBoolSet(OPTION_FLAG, isOn);
        _ = ShowFloatingText(Self, isOn ? TRUE_OPTION_TEXT : FALSE_OPTION_TEXT, 0);
        ReactDone();
    }
}
