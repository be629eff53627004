namespace Lantern.Graphs;

/// <summary>For an episode that has no such graph of its own.</summary>
public sealed class credits_slide_texts : CreditsSlideTexts;
