/*
 * Changes the settings of an InteractiveObject from a graph, and leaves those marked Keep as they
 * are. In first finds the component, and reports an error without changing anything if there is
 * none. Choose then turns each three-way choice into the bool to be stored.
 */
using static Lantern.InteractiveObject;

namespace Lantern.Graphs;

/// <summary>Changes what an object offers. The offers come first, so that a new one can be chosen in the same call.</summary>
[Palette("_QEV/Scene", "SCN0 Configure Object")]
public sealed class Act_ConfigInteractiveObject : GraphLogic
{
    /// <summary>
    /// Three values, because a bool could not say that a setting is to stay. Keep is first and so
    /// is the enum's default value.
    /// </summary>
    public enum ConfigureCheck
    {
        Keep,
        No,
        Yes,
    }

    public enum ConfigureState
    {
        Keep,
        Inspect,
        React,
    }

    public bool Out => true;

    public void In(
        SceneObject? Obj,
        ConfigureCheck HasReact,
        ConfigureCheck HasInspect,
        ConfigureCheck InmediateInspect,
        ConfigureCheck InmediateReact,
        ConfigureState State,
        ConfigureCheck ChangeToReact
    )
    {
        if (Obj.OrNull()?.Get<InteractiveObject>() is not { } configured)
        {
            GraphDebug.Error("SCN0 Configure Object: Error, object not set, or not Interactive Object");
            return;
        }
        configured.HasInspect = Choose(HasInspect, configured.HasInspect);
        configured.HasReact = Choose(HasReact, configured.HasReact);
        configured.InmediateInspect = Choose(InmediateInspect, configured.InmediateInspect);
        configured.InmediateReact = Choose(InmediateReact, configured.InmediateReact);
        // Keep makes no SetState call at all, rather than setting the present state again.
        if (State != ConfigureState.Keep)
            configured.SetState(State == ConfigureState.React ? InteractiveStates.React : InteractiveStates.Inspect);
        configured.AutoChangeToReact = Choose(ChangeToReact, configured.AutoChangeToReact);
    }

    /// <summary>
    /// If the setting is true now, Keep gives true, No gives false and Yes gives true; the present
    /// value matters only for Keep.
    /// </summary>
    static bool Choose(ConfigureCheck wanted, bool now) => wanted == ConfigureCheck.Keep ? now : wanted == ConfigureCheck.Yes;
}
