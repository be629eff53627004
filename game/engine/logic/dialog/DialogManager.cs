using Lantern.Words;
using static Lantern.Words.ConversationEntry;

namespace Lantern;

/// <summary>Leads through one conversation at a time. It waits for a tap, for a choice, or for the graph that answers an event.</summary>
public sealed class DialogManager
{
    /// <summary>So long after a text a cutscene is taken to have no more of them.</summary>
    const float LullSeconds = 1.5f;

    readonly Dictionary<string, DialogActor> actors = [];
    ConversationDatabase? dialogueDatabase;
    ConversationRecord? currentConversation;
    ConversationEntry? currentEntry;
    ConversationEntry[] currentChoicesEntries = [];
    bool resumeIsDue;

    public event GameManager.GameManagerEvent? OnDialogEnds;

    /// <summary>The room is left: no talk that was begun in it will end.</summary>
    public event GameManager.GameManagerEvent? OnDialogsDropped;
    public event GameManager.GameManagerEvent? OnReady;

    public bool Ready { get; private set; }

    /// <summary>A graph is at work before the talk goes on.</summary>
    public bool Pause { get; private set; }

    /// <summary>The last answer, where it does no more than end the talk.</summary>
    public int? Farewell => currentChoicesEntries is [.., var last] && currentConversation!.TakesLeave(last) ? currentChoicesEntries.Length - 1 : null;

    static GameManager Game => GameManager.Instance;

    static LogicManager Logic => Game.Logic;

    public void Initialize()
    {
        dialogueDatabase = (World.Current.Find<DialogueProvider>() ?? Inject())?.Database;
        Ready = true;
        OnReady?.Invoke();
    }

    public void StartDialog(string ConversationName)
    {
        if (dialogueDatabase?.Find(ConversationName) is not { } conversation)
        {
            Log.Error($"Conversation: {ConversationName} not found!");
            return;
        }
        Logic.DialogStart(withinAnother: currentConversation != null);
        ShowHisFace();
        currentConversation = conversation;
        currentEntry = conversation.entries.Find(entry => entry.Title == "START");
        Pause = resumeIsDue = false;
        if (currentEntry == null)
            GiveUp("has no beginning");
        else
            ContinueDialog();
    }

    /// <summary>From the entry where it is.</summary>
    public void ContinueDialog()
    {
        if (currentEntry == null)
            return;
        var link = currentEntry.Type == EntryType.VariableCheck && !Agrees(currentEntry) ? 1 : 0;
        if (currentEntry.links.ElementAtOrDefault(link) is { } next)
            Enter(next.destinationEntryId);
        else
            End();
    }

    public void ContinueDialog(int choiceIndex)
    {
        if (currentChoicesEntries.ElementAtOrDefault(choiceIndex) is not { } choice)
        {
            Log.Error("Choice selected not available!");
            return;
        }
        Mark(choice, used: true);
        currentEntry = choice;
        if (choice.LineText == "")
            ContinueDialog();
        else
            Speak(choice);
    }

    /// <summary>What the player is reading meanwhile is read to its end first.</summary>
    public void ResumeDialog()
    {
        if (resumeIsDue)
            return;
        if (currentEntry != null && Logic.IsReading)
        {
            resumeIsDue = true;
            Game.StartRoutine(ResumeWhenFree());
            return;
        }
        Pause = false;
        ContinueDialog();
    }

    /// <summary>Of the choices that were offered last.</summary>
    public void SetChoiceAsSelected(bool setAsSelected, int choiceIndex)
    {
        if (currentChoicesEntries.ElementAtOrDefault(choiceIndex) is { } choice)
            Mark(choice, setAsSelected);
        else
            Log.Error("DialogManager::SetChoiceAsSelected: Choice selected not available!");
    }

    public void RegisterActor(DialogActor actor)
    {
        if (!actors.TryAdd(actor.ActorName, actor))
            Log.Error($"Actor {actor.ActorName} already registered!");
    }

    public void RemoveActor(string actor) => actors.Remove(actor);

    public DialogActor? GetActor(string actor) => actors.GetValueOrDefault(actor).OrNull() ?? PlayerAs(actor);

    /// <summary>In a coat or with a lamp he has a name of his own, and yet it is he who speaks.</summary>
    static DialogActor? PlayerAs(string actor) =>
        Logic.PlayerCharacter.OrNull()?.Get<DialogActor>() is { } player && actor != "" && player.ActorName.Contains(actor, StringComparison.OrdinalIgnoreCase)
            ? player
            : null;

    /// <summary>The room is left. Nobody would be there to end a talk that is still under way.</summary>
    public void ClearActors()
    {
        actors.Clear();
        OnDialogsDropped?.Invoke();
        if (currentConversation == null)
            return;
        Forget();
        Game.GameUI.HideDialog();
    }

    /// <summary>He may have come from below whomever he speaks to, and would stand with his back to the viewer.</summary>
    static void ShowHisFace() => Logic.PlayerCharacter.OrNull()?.Get<CharacterMovement>()?.SetAnimVelocity(0, -1);

    static DialogueProvider? Inject()
    {
        Log.Information("Injecting dialogue provider...");
        var found = World.Current.Templates.Make(Game.CurrentEpisodePrefix + "DialogueProvider")?.Get<DialogueProvider>();
        if (found != null)
            Log.Information("Dialogue Provider SUCCESFULLY injected!");
        return found;
    }

    IEnumerator<Wait?> ResumeWhenFree()
    {
        var lull = 0f;
        do
        {
            yield return Wait.Frame;
            if (!resumeIsDue || Game.Dialogs != this)
                yield break;
            lull = Logic.IsReading ? 0 : lull + World.Current.Step;
        } while (lull < LullSeconds && Logic.CurrentState != LogicManager.LogicStates.Interactive);
        Pause = resumeIsDue = false;
        Logic.DialogTakeBack();
        ContinueDialog();
    }

    void Enter(int id)
    {
        currentEntry = currentConversation?.Find(id);
        switch (currentEntry?.Type)
        {
            case EntryType.Phrase:
                Speak(currentEntry);
                break;
            case EntryType.Group:
                Offer(currentEntry);
                break;
            case EntryType.VariableSet:
                foreach (var flag in currentEntry.VariableSet.Split(','))
                    Game.Flags.SetFlagBool(flag, currentEntry.VariableValue);
                ContinueDialog();
                break;
            case EntryType.VariableCheck:
                ContinueDialog();
                break;
            case EntryType.Event:
                Pause = true;
                Game.GameUI.ShowDialogPhrase("", "");
                StdSendCustomEvent.Broadcast(currentEntry.RaiseEvent);
                break;
            default:
                GiveUp($"cannot go on at {id}");
                break;
        }
    }

    void Speak(ConversationEntry entry)
    {
        if (dialogueDatabase?.FindActor(entry.ActorId) is { } speaker)
            Logic.DialogDisplayPhrase(entry.LineText, speaker.Name);
        else
            GiveUp($"has nobody to say {entry.LineText}");
    }

    void Offer(ConversationEntry group)
    {
        currentChoicesEntries = [.. group.links.OrderByDescending(link => link.priority).Select(ChoiceAt).OfType<ConversationEntry>().Where(IsOffered)];
        foreach (var choice in currentChoicesEntries)
            choice.ChoiceSelected = Game.Flags.GetFlagBool(FlagOf(choice));
        if (currentChoicesEntries.Length == 0)
            GiveUp($"offers nothing at {group.id}");
        else
            Logic.DialogDisplayChoices(
                Array.ConvertAll(currentChoicesEntries, choice => choice.ChoiceText),
                Array.ConvertAll(currentChoicesEntries, choice => choice.ChoiceSelected)
            );

        ConversationEntry? ChoiceAt(ConversationLink link)
        {
            if (currentConversation!.Find(link.destinationEntryId) is { Type: EntryType.GroupChoice } choice)
                return choice;
            Log.Error($"Incorrect node format found, choice must have MenuText and DialogueText. Node.Id = {group.id}");
            return null;
        }
    }

    static bool IsOffered(ConversationEntry choice) => choice.VariableCheck == "" || Agrees(choice);

    static bool Agrees(ConversationEntry entry) => entry.VariableCheck.Split(',').All(flag => Game.Flags.GetFlagBool(flag) == entry.VariableValue);

    /// <summary>Saved games know a choice by this name.</summary>
    static string FlagOf(ConversationEntry choice) => $"_CH_{choice.conversationId}_{choice.id}";

    static void Mark(ConversationEntry choice, bool used)
    {
        choice.ChoiceSelected = used;
        Game.Flags.SetFlagBool(FlagOf(choice), used);
    }

    /// <summary>Nobody is left in a talk that waits for nothing.</summary>
    void GiveUp(string why)
    {
        Log.Error($"Conversation: {currentConversation?.Title} {why}");
        End();
    }

    void End()
    {
        Forget();
        Logic.DialogEnd();
        OnDialogEnds?.Invoke();
    }

    void Forget()
    {
        (currentConversation, currentEntry, currentChoicesEntries) = (null, null, []);
        Pause = resumeIsDue = false;
    }
}
