namespace Lantern.Graphs;

public sealed class ep6_credits_beta_slide : CreditsSlideTexts;
