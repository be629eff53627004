namespace Lantern;

/// <summary>The extras of season one: four minisodes instead of the prelude.</summary>
public sealed class ExtrasMenuSeason1 : ExtrasMenu
{
    static readonly int minisodes = Playbill.ExtrasOf(Season.One).Length;

    protected override Season Season => Season.One;

    public void Minisode1_Click() => Begin("ms1");

    public void Minisode2_Click() => Begin("ms2");

    public void Minisode3_Click() => Begin("ms3");

    public void Minisode4_Click() => Begin("ms4");

    /// <summary>The room's graph offers those whose flags are set.</summary>
    protected override void Prepare()
    {
        for (var number = 1; number <= minisodes; number++)
            Game.Flags.SetFlagBool($"MINISODE{number}_AVAILABLE", Game.EpisodeAvailable($"MS{number}"));
    }
}
