namespace Lantern.Graphs;

/// <summary>Cooper walks behind the uncovered body.</summary>
public sealed class ms1_minisode1_trigger_zavavirCorpse1() : SwapLayersOnTrigger("ZavavirCorpse1", "ZavavirCorpse1-2");
