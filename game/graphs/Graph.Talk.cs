/*
 * Gives graph scripts their verbs for conversations, floating texts and captions. PlayDialog and
 * ShowFloatingText run a new node each and return a Chain, so a script can wait for them; the
 * others call In at once and return nothing.
 */
namespace Lantern.Graphs;

// Conversations, and texts over the room.
public abstract partial class Graph
{
    /// <summary>Ends with the conversation.</summary>
    [Effect(VerbEffect.ContinuesTalk)]
    protected Chain PlayDialog([Names(Named.Conversation)] string conversation) => Run(new Act_PlayDialog(), node => node.In(conversation));

    /// <summary>
    /// Carries the same effect mark as PlayDialog but returns no Chain, so a script cannot wait
    /// here for the rest of the talk.
    /// </summary>
    [Effect(VerbEffect.ContinuesTalk)]
    protected static void DialogResume() => The<Act_DialogResume>().In();

    protected static void SetChoiceAsSelected(bool selected, int choice) => The<Act_SetChoiceAsSelected>().In(selected, choice);

    protected static void ShowDialogueFrame(bool visible) => The<Act_ShowDialogueFrame>().In(visible);

    protected Chain ShowFloatingText(
        [Has<FloatingText>, Names(Named.Expiring, IfAwaited = true)] SceneObject? over,
        [Names(Named.Floating)] string text,
        float duration = 0
    ) => Run(new Act_ShowFloatingText(), node => node.In(over, text, duration));

    protected static void HideFloatingText([Has<FloatingText>] SceneObject? over) => The<Act_HideFloatingText>().In(over);

    protected static void ShowCC([Names(Named.Caption)] string id, bool left, bool right, bool immediate) => The<Act_ShowCC>().In(id, left, right, immediate);
}
