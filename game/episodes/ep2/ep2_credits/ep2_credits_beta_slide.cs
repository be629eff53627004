/*
 * Inherits its whole behaviour from CreditsSlideTexts under this episode's own name.
 */
namespace Lantern.Graphs;

public sealed class ep2_credits_beta_slide : CreditsSlideTexts;
