namespace Lantern;

/// <summary>Is looked at first, and then does something, as far as its graphs know an answer to either.</summary>
public sealed class InteractiveObject : Usable
{
    public enum InteractiveStates
    {
        Inspect,
        React,
        None,
    }

    public GameManager.GameManagerEvent? GraphInspect { get; set; }
    public GameManager.GameManagerEvent? GraphReact { get; set; }
    public bool HasInspect { get; set; } = true;
    public bool HasReact { get; set; } = true;

    /// <summary>Used without walking there.</summary>
    public bool InmediateInspect { get; set; }
    public bool InmediateReact { get; set; }

    /// <summary>Once inspected, it reacts.</summary>
    public bool AutoChangeToReact { get; set; } = true;
    public InteractiveStates InteractiveState { get; private set; }

    internal override bool CanBeTouched => InteractiveState != InteractiveStates.None && base.CanBeTouched;

    string Flag => $"_{ObjectName}_REACT";

    /// <summary>The object keeps its state for the whole episode.</summary>
    public void SetState(InteractiveStates state)
    {
        if (state == InteractiveStates.None)
            return;
        var reacts = state == InteractiveStates.React;
        if (reacts ? !HasReact : !HasInspect)
        {
            Log.Error($"Set State of Int Object: {ObjectName} does not support {state} state!");
            return;
        }
        InteractiveState = state;
        Flags.SetFlagBool(Flag, reacts);
    }

    public void InspectDone()
    {
        Log.Information($"Object {ObjectName} Inspect Done.");
        if (AutoChangeToReact && HasReact)
            SetState(InteractiveStates.React);
    }

    public void ReactDone() => Log.Information($"Object {ObjectName} React Done.");

    internal override void SkipWalk() => InmediateInspect = InmediateReact = true;

    protected override void Start() =>
        this.WhenReady(() =>
        {
            InteractiveState = (HasInspect, HasReact) switch
            {
                (false, false) => InteractiveStates.None,
                (false, true) => InteractiveStates.React,
                (true, true) when Flags.GetFlagBool(Flag) => InteractiveStates.React,
                _ => InteractiveStates.Inspect,
            };
            if (LeadsWhereHeWas)
                FlagUsed();
        });
}
