namespace Lantern.Graphs;

/// <summary>The end of an episode: the room comes up slowly, and the ways on are offered while slides go round.</summary>
public abstract class CreditsFlow : Graph
{
    protected CreditsFlow()
    {
        OnRoom(Awake, Start, ExitAtOnce, Debug, onOwnObject: true);
        OnCustomEvent("TRANSLATE_TEXTS", WriteLabels);
        OnCustomEvent("START_CREDITS", ShowSlides);
    }

    /// <summary>Records the episode as finished, grants its achievements and starts its music.</summary>
    protected abstract void Begin();

    /// <summary>Nothing, where a <see cref="CreditsCycle"/> shows them.</summary>
    protected virtual Chain ShowSlides() => Chain.Done;

    protected virtual Chain Debug() => Chain.Done;

    protected abstract Chain WriteLabels();

    protected void Label([Names(Named.Here)] string name, [Names(Named.Floating)] string text)
    {
        if (FindObject(name) is { } label)
            _ = ShowFloatingText(label, text);
    }

    /// <summary>For good: the first slide stays six seconds, the others nine.</summary>
    protected async Chain Cycle(params SceneObject[] slides)
    {
        while (true)
        {
            foreach (var slide in slides)
                await Show(slide, slide == slides[0] ? 6 : 9);
        }
    }

    protected async Chain Show(SceneObject slide, float seconds)
    {
        _ = SetAnimatorState(slide, "Slide Fade In");
        await Delay(seconds);
        await SetAnimatorState(slide, "Slide Fade Out");
    }

    async Chain Awake()
    {
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        Begin();
        await FadeIn(6);
        ChooseFirstTicket();
        SendCustomEvent("START_CREDITS", toAll: true);
        RoomStartDone();
    }

    /// <summary>With a game controller he can press it at once, as in a menu.</summary>
    static void ChooseFirstTicket()
    {
        var ticket = World.Current.FindAll<InteractiveObject>().FirstOrDefault(static ticket => ticket.Get<ObjectDeactivable>() is { ObjectEnabled: true });
        if (ticket != null)
            World.Current.Find<GamepadInputController>()?.PointAt(ticket);
    }
}
