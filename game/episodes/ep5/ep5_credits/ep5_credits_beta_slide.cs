namespace Lantern.Graphs;

public sealed class ep5_credits_beta_slide : CreditsSlideTexts;
