/*
 * Drives the drunk in the pub through four entry points: the talk itself and three custom events.
 * Mutter loops until FallSilent clears the flag that both share. Address silences him for the
 * length of the dialogue and sets him going again afterwards. Leave is called from within the
 * dialogue and hands back to it at the end.
 */
namespace Lantern.Graphs;

/// <summary>He mutters while nobody talks to him, and walks out when he has his bell.</summary>
public sealed class ep6_pub_actor_drunk : Graph
{
    [Names(Named.Floating)]
    public List<string> DRUNK_PHRASES = [];
    public required SceneObject DRUNK_FT;
    public required SceneObject Drunk;
    public float FT_Duration = 2.5f;
    public float FT_PAUSE = 1;
    readonly StdDelay pause = new();
    /// <summary>
    /// Cleared by FallSilent and read by Mutter after each pause, so a loop ends at its next check
    /// and not at once.
    /// </summary>
    bool mutters;
    /// <summary>
    /// Kept between loops, so after a talk he goes on with the next phrase and doesn't begin again.
    /// </summary>
    int next;

    public ep6_pub_actor_drunk()
    {
        OnActor(Address);
        OnCustomEvent("DRUNK_FLOATING_TEXT_EVENT", Mutter);
        OnCustomEvent("DRUNK_STOP_FLOATING_TEXT", FallSilent);
        OnCustomEvent("DLG_DRUNK_LEAVE", Leave);
    }

    async Chain Mutter()
    {
        mutters = true;
        while (true)
        {
            await Delay(pause, FT_PAUSE);
            if (!mutters)
                return;
            // The round that starts the list over says nothing, so after the fourth phrase he is
            // silent for two pauses, 8 seconds at 4 each. With an empty list he only waits.
            if (next == DRUNK_PHRASES.Count)
                next = 0;
            else
                await ShowFloatingText(DRUNK_FT, DRUNK_PHRASES[next++], FT_Duration);
        }
    }

    async Chain FallSilent()
    {
        HideFloatingText(DRUNK_FT);
        mutters = false;
    }

    async Chain Address()
    {
        CutsceneStart();
        SendCustomEvent("DRUNK_STOP_FLOATING_TEXT", toAll: true);
        await PlayDialog("ep6_drunk");
        SendCustomEvent("DRUNK_FLOATING_TEXT_EVENT", toAll: true);
        CutsceneEnd();
        FlagBoolSet("DRUNK_TALK", true);
        DialogActorDone();
    }

    async Chain Leave()
    {
        CutsceneStart();
        _ = SetAnimatorState("GFX_DRUNK", "StandUp");
        ShowDialogueFrame(false);
        ShowInventory(true);
        PlaySound("SFX_POUND_TABLE", Drunk);
        await Delay(1);
        await SetAnimatorState("GFX_DRUNK", "Walk");
        // White with an alpha of 0 fades him out in .3 seconds, before the group is disabled.
        await ChangeSpriteRendererColor("GFX_DRUNK", Color.White with { A = 0 }, .3f);
        DisableAllChildren("DRUNK");
        // The port reads this flag to put him on the quay.
        FlagBoolSet("DRUNK_LEAVE_PUB", true);
        CutsceneEnd();
        // the talk goes on in its place
        ShowInventory(false);
        DialogResume();
    }
}
