namespace Lantern.Graphs;

/// <summary>Its text comes in.</summary>
public sealed class ep1_showFloatingText : AnswersItsShow
{
    protected override async Chain Show()
    {
        _ = SetAnimatorState(Self, "slide_appear 1");
        await Delay(0.3f);
    }
}
