namespace Lantern.Graphs;

/// <summary>Cooper walks behind the body after the second cut.</summary>
public sealed class ms1_minisode1_trigger_zavavirCorpse3() : SwapLayersOnTrigger("ZavavirCorpse3", "ZavavirCorpse3-3");
