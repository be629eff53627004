namespace Lantern.Graphs;

public sealed class ep8_credits_beta_slide() : CreditsSlideTexts("START_CREDITS");
