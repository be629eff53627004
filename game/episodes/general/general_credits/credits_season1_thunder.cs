/*
 * Answers the THUNDER event of the storm clip with a clap.
 */
namespace Lantern.Graphs;

public sealed class credits_season1_thunder : Graph
{
    public credits_season1_thunder() => OnCustomEvent("THUNDER", Roll);

    async Chain Roll() => PlaySound("FX_THUNDER");
}
