namespace Lantern.Graphs;

/// <summary>So near, he notices anybody, whatever he is doing.</summary>
public sealed class ep2_monsignor_trigger_close : MonsignorsWatch
{
    public ep2_monsignor_trigger_close() => OnTrigger(enter: _ => IsCaught ? Chain.Done : Catch());
}
