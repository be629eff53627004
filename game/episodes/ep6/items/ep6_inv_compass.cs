namespace Lantern.Graphs;

/// <summary>Where the compass has led him, he digs.</summary>
public sealed class ep6_inv_compass : Ep6BurialGraph
{
    [Names(Named.Thought)]
    public string BrokenPhrase = "";

    [Names(Named.Thought)]
    public string WorkingPhrase = "";

    [Names(Named.Thought)]
    public string CrazyPhrase = "";

    public ep6_inv_compass()
    {
        OnInvInspect(Describe);
        OnCombine("CMB_BURIAL", Dig);
    }

    Chain Describe() =>
        ThinkInCutscene(
            CompassState switch
            {
                Ep6InvCompass.CompassStates.Working => WorkingPhrase,
                Ep6InvCompass.CompassStates.Crazy => CrazyPhrase,
                _ => BrokenPhrase,
            }
        );

    async Chain Dig()
    {
        CutsceneStart();
        await Think("BURIAL_COMPASS");
        await Unearth();
    }
}
