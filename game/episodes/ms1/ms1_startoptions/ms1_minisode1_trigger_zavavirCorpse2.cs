namespace Lantern.Graphs;

/// <summary>Cooper walks behind the body after the first cut.</summary>
public sealed class ms1_minisode1_trigger_zavavirCorpse2() : SwapLayersOnTrigger("ZavavirCorpse2", "ZavavirCorpse2-2");
