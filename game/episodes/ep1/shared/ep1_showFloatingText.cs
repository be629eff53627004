/*
 * Starts the state slide_appear 1 unawaited, then holds Show open for a Delay of 0.3.
 */
namespace Lantern.Graphs;

/// <summary>Its text comes in.</summary>
[Unplaced("The titles move their texts by cues.")]
public sealed class ep1_showFloatingText : AnswersItsShow
{
    protected override async Chain Show()
    {
        _ = SetAnimatorState(Self, "slide_appear 1");
        await Delay(0.3f);
    }
}
