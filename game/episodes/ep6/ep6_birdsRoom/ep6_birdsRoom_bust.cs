namespace Lantern.Graphs;

/// <summary>It can be turned while it is the letter's last word, and only once.</summary>
public sealed class ep6_birdsRoom_bust : BustGraph
{
    public ep6_birdsRoom_bust()
    {
        OnInspect(Look);
        OnReact(Move);
    }

    async Chain Look()
    {
        var isNamed = FlagStringCheck("UNLOCKED_CLUE", "4");
        await ThinkInCutscene(isNamed ? "BUST_INSPECT_2" : "BUST_INSPECT");
        if (isNamed)
        {
            ConfigInteractiveObject(Self, hasReact: true, state: Act_ConfigInteractiveObject.ConfigureState.React);
            GoOnByHand();
        }
        else
            InspectDone();
    }

    async Chain Move()
    {
        CutsceneStart();
        LookAtObject(LookAt);
        await Think("BUST_REACT");
        await Turn();
        await Think("BUST_REACT_2");
        ConfigInteractiveObject(Self, hasReact: false, hasInspect: true, state: Act_ConfigInteractiveObject.ConfigureState.Inspect, changeToReact: false);
        await LoosenLion();
    }
}
