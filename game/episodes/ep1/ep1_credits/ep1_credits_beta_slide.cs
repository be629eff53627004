/*
 * Gives this episode's slide texts their own type, created by ep1_credits.NewSlideTexts.
 */
namespace Lantern.Graphs;

public sealed class ep1_credits_beta_slide : CreditsSlideTexts;
