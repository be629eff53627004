using static Lantern.InputManager;
using static Lantern.UIManager;

namespace Lantern;

// What the player thinks, two lines at a time. It ends with his tap.
public sealed partial class LogicManager
{
    /// <summary>None while there is no thought.</summary>
    LogicStates? preThinkState;
    CursorModes preThinkMouseState;

    bool isThoughtLeaving;

    /// <summary>What did not fit, translated already.</summary>
    string thinkPendant = "";

    public event GameManager.GameManagerEvent? OnThinkPhraseContinue;

    /// <summary>Another thought takes the place of the one on the screen; if that is on its way out already, it comes after it.</summary>
    public void ThinkPhrase(string phrase)
    {
        if (isThoughtLeaving)
        {
            thinkPendant = NextWordsOf(phrase);
            return;
        }
        BeginThought(CursorModes.None);
        UI.ShowThinkPhrase(NextWordsOf(phrase));
    }

    /// <summary>The bar could not show all: this comes after the next tap.</summary>
    public void ThinkPhrasePendant(string phrase) => thinkPendant = phrase;

    /// <summary>Offers the host page's form for testers besides.</summary>
    public void BetaSlot(int index)
    {
        BeginThought(CursorModes.CrossOnly);
        UI.ShowBetaSlot(index);
    }

    public void LaunchBetaslotForm(int index)
    {
        if (Screen.FullScreen)
            Screen.FullScreen = false;
        World.Current.Machine.CallHostPage("show_beta", $"BETASLOT_{index}");
    }

    static string Localize(string id) => Game.Locazalization.Localize(id);

    /// <summary>Of a thought with two lines: the second comes next.</summary>
    public static bool HasThought(string phrase) => Game.Flags.GetFlagBool(ThoughtFlag(phrase));

    static string ThoughtFlag(string phrase) => $"_{phrase}_THOUGHT";

    /// <summary>Who looks again reads the other line, where there is one; then the first again, for it may hold a clue.</summary>
    internal static string NextWordsOf(string phrase)
    {
        phrase = ForWhatHeCarries(phrase);
        if (Game.Locazalization.LocalizeOnceMore(phrase) is not { } other)
            return Localize(phrase);
        var isThought = HasThought(phrase);
        Game.Flags.SetFlagBool(ThoughtFlag(phrase), !isThought);
        return isThought ? other : Localize(phrase);
    }

    /// <summary>Who has the key in his bag does not wonder where it is.</summary>
    static string ForWhatHeCarries(string phrase) =>
        Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>()
            .Select(slot => Game.Locazalization.IdWhenCarrying(slot.item.ItemName, phrase))
            .FirstOrDefault(id => id != null)
        ?? phrase;

    void BeginThought(CursorModes cursor)
    {
        thinkPendant = "";
        if (Occupation == LogicStates.ThinkSkip)
            return;
        // only what fades in says that it is there
        UI.DropThinkPhrase();
        preThinkState = state;
        AwaitFade(LogicStates.ThinkSkip);
        preThinkMouseState = Cursor;
        Cursor = cursor;
        UI.InventorySetState(InventoryStates.Think);
        ListenToThought();
    }

    void ListenToThought()
    {
        StopListeningToThought();
        UI.ThinkFadeInDone += thinkfadein_done;
        UI.ThinkFadeOutDone += thinkfadeout_done;
    }

    void StopListeningToThought()
    {
        UI.ThinkFadeInDone -= thinkfadein_done;
        UI.ThinkFadeOutDone -= thinkfadeout_done;
        isThoughtLeaving = false;
    }

    void thinkfadein_done()
    {
        UI.ThinkFadeInDone -= thinkfadein_done;
        if (IsAtWork)
            setLogicState(LogicStates.ThinkSkip);
    }

    void thinkContinueWithFadeOut()
    {
        AwaitFade(LogicStates.ThinkSkip);
        isThoughtLeaving = true;
        // a graph may have given the bar back to the items meanwhile
        if (UI.ThinkVisible)
            UI.FadeOutThinkPhrase();
        else
            thinkfadeout_done();
    }

    void thinkfadeout_done()
    {
        StopListeningToThought();
        if (!IsAtWork)
            return;
        if (thinkPendant != "")
        {
            var rest = thinkPendant;
            thinkPendant = "";
            ListenToThought();
            UI.ShowThinkPhrase(rest);
            return;
        }
        thinkContinueLogic();
    }

    void thinkContinueLogic()
    {
        setLogicState(Take(ref preThinkState));
        Cursor = preThinkMouseState;
        UI.InventorySetState(InventoryStates.Inventory);
        OnThinkPhraseContinue?.Invoke();
    }
}
