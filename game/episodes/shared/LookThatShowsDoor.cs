namespace Lantern.Graphs;

/// <summary>The first look at something that turns out to be a way: the door takes the place of what he looked at.</summary>
public abstract class LookThatShowsDoor([Names(Named.Object), Names(Named.Shown)] string door, [Names(Named.Object)] string spot) : InspectTemplate
{
    protected override void AfterWords()
    {
        EnableObject(door);
        DisableObject(spot);
    }
}
