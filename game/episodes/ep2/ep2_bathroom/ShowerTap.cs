namespace Lantern.Graphs;

/// <summary>A run of the shower, from the hand on the tap to the drip that follows.</summary>
public abstract class ShowerTap : Graph
{
    protected ShowerTap() => OnReact(Turn);

    protected abstract Chain Run();

    protected async Chain TurnOn(Act_PlayCharacterAnimation.AnimationActionStates reach, Orientation facing)
    {
        StopSound("FX_ROOM_BATHROOM_WATERDROP");
        PlaySound("FX_ROOM_BATHROOM_SHOWERON");
        await PlayCharacterAnimation("Varaza", reach, facing);
        _ = SetAnimatorState("DroppingAnimation", "Idle");
        _ = SetAnimatorState("WaterShower", "WaterShower");
    }

    protected async Chain LetItRun()
    {
        await Delay(3.5f);
        PlaySound("FX_ROOM_BATHROOM_WATERDROP", loop: true);
    }

    protected async Chain TurnOff()
    {
        await SetAnimatorState("WaterShower", "WaterClosing");
        Drip();
    }

    protected void Drip() => _ = SetAnimatorState("DroppingAnimation", "DroppingAnimation");

    async Chain Turn()
    {
        CutsceneStart();
        await Run();
        CutsceneEnd();
        ReactDone();
    }
}
