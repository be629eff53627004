/*
 * Awaits the fade-out of half a second, then starts the fade-in without awaiting it.
 */
namespace Lantern.Graphs;

/// <summary>The screen blinks.</summary>
[Unplaced("The titles have no slide that blinks.")]
public sealed class ep1_fadeInOut : AnswersItsShow
{
    protected override async Chain Show()
    {
        await FadeOut(0.5f);
        _ = FadeIn(0.5f);
    }
}
