namespace Lantern.Graphs;

public sealed class ep7_credits_beta_slide : CreditsSlideTexts;
