namespace Lantern.Graphs;

/// <summary>Shows slides that leave by themselves, one after another and for good.</summary>
public abstract class CreditsCycle : Graph
{
    /// <summary>From one slide to the next.</summary>
    public const float Seconds = 9;

    protected CreditsCycle() => OnCustomEvent("START_CREDITS", Run);

    protected abstract Chain Run();

    protected async Chain Cycle(float delay, params SceneObject?[] slides)
    {
        await Delay(delay);
        for (var slide = 0; ; slide = (slide + 1) % slides.Length)
        {
            _ = SetAnimatorState(slides[slide], slide == 0 ? "slide0_appear" : "slide_appear");
            await Delay(Seconds);
        }
    }
}
