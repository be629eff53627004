namespace Lantern.Graphs;

/// <summary>The area lies before the thing, not behind it: so the plain copy is shown while somebody stands there, else the one in the foreground.</summary>
public abstract class StepBefore([Names(Named.Object), Names(Named.Shown)] string plain, [Names(Named.Object), Names(Named.Shown)] string foreground)
    : SwapLayersOnTrigger(foreground, plain);
