/*
 * Hands the subclass's Narrate to OnRoom, and offers it Tell for showing one text until it is
 * tapped away.
 */
namespace Lantern.Graphs;

/// <summary>A picture with words that are tapped away.</summary>
public abstract class NarrationGraph : Graph
{
    protected NarrationGraph() => OnRoom(async () => RoomAwakeDone(), Narrate, ExitAtOnce);

    protected abstract Chain Narrate();

    protected async Chain Tell([Has<FloatingText>] SceneObject label, [Names(Named.Floating)] string text)
    {
        _ = ShowFloatingText(label, text);
        // Awaited, so the tap is waited for only once the fade-in is over.
        await SetAnimatorState(label, "FadeIn");
        await WaitForClick();
        await SetAnimatorState(label, "FadeOut");
    }
}
