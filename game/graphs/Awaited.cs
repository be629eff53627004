namespace Lantern;

/// <summary>
/// What graphs will call of managers that are being built. Each line gives way to the real member by itself, as soon as there is one;
/// the file goes when all of them have come.
/// </summary>
static class Awaited
{
    extension(GameManager hub)
    {
        public string RoomBeingLoaded => "";
        public bool CanPause => true;

        public void NewGame(bool fade) { }

        public void ContinueGame(bool fade) { }

        public void LoadSavegame() { }

        public bool EpisodeHasSavegame(string id) => false;

        public bool EpisodeAvailable(string id) => false;

        public void SetFadeDuration(float newDuration) { }

        public void SwitchEpisode(string id) { }

        public void SwitchEpisodeAndNewGame(string id, bool fade) { }

        public void SwitchEpisodeAndContinueGame(string id, bool fade) { }

        public IEnumerator<Wait?> SwitchEpisodeCoroutine(string id)
        {
            yield break;
        }

        public Routine StartCoroutine(IEnumerator<Wait?> routine) => hub.CurrentRoom!.StartRoutine(routine);
    }

    extension(FlagsManager flags)
    {
        public double GetFlagNumber(string key) => 0;

        public void SetFlagNumber(string key, double value) { }

        public int GetFlagInt(string key) => 0;

        public void SetFlagInt(string key, int value) { }
    }

    extension(StatsManager stats)
    {
        public bool GetStatBool(string key) => false;

        public double GetStatNumber(string key) => 0;

        public void SetStatNumber(string key, double value) { }

        public void SetStatString(string key, string value) { }
    }

    extension(SavegameManager saves)
    {
        public void ClearEpisodeSavegame(string id) { }
    }

    extension(LogicManager logic)
    {
        public bool IsPaused => false;

        public void Pause() { }

        public void Resume() { }

        public void PopState() { }

        public void BetaSlot(int slot) { }

        public void ShowPaperTale(string Text, bool hideOnSkip) => logic.ShowPaper(Text, hideOnSkip);

        public void HideTitle() { }

        public void CloseDoor(string name) { }

        public void ClearAllPendings() { }

        public void EnableNearInteraction(bool val) { }

        public void StartCombine(string ObjectId) { }

        public void WrongCombination() { }

        public void StartCustomWaitForClick(Action callback) { }

        public void NotifyDoorLockedDone() { }

        public void NotifyActorDone() { }

        public void NotifyInvClickDone() { }

        public void NotifyInvInspectDone() { }
    }

    extension(DialogManager dialogs)
    {
        public GameManager.GameManagerEvent? OnDialogEnds
        {
            get => null;
            set { }
        }

        public void StartDialog(string ConversationName) { }

        public void SetChoiceAsSelected(bool setAsSelected, int choiceIndex) { }

        public void RemoveActor(string actor) { }
    }

    extension(InventoryManager inventory)
    {
        public InventoryItem? GetItemFromInventory(string name) => null;

        public void ClearItemsInInventory() { }
    }

    extension(InventoryItem item)
    {
        public Action? GraphClick
        {
            get => null;
            set { }
        }

        public Action? GraphInspect
        {
            get => null;
            set { }
        }

        public Texture2D? CustomHandCursor
        {
            get => null;
            set { }
        }

        public bool AutoStartCombine
        {
            get => false;
            set { }
        }

        public void SetInventoryTextureIndex(int newIndex) { }
    }

    extension(IndexableItem item)
    {
        public Door? Door => item.Get<Door>();
        public InteractiveObject? InteractiveObject => item.Get<InteractiveObject>();
        public DialogActor? DialogActor => item.Get<DialogActor>();
    }

    extension(ObjectStates states)
    {
        public string CurrentState => "";

        public static bool GetStateFromFlag(string objectName, out string state) => (state = "") != "";
    }

    extension(UIManager ui)
    {
        public GameManager.GameManagerEvent? FullImageFadeInDone
        {
            get => null;
            set { }
        }

        public GameManager.GameManagerEvent? FullImageFadeOutDone
        {
            get => null;
            set { }
        }

        public UIManager.InventoryStates State => default;

        public void FullImageShow(Sprite? texture) { }

        public void FullImageShow(Sprite? texture, System.Numerics.Vector2 pivot) { }

        public void FullImageHide() { }

        public void ShowCC(string Id, bool leftSpeaker, bool rightSpeaker, bool Inmediate) { }

        public void ShowDialog() { }

        public void HideDialog() { }

        public void EmptyInventory() { }

        public void ShowOptions(Action finished) { }
    }

    extension(AudioManager audio)
    {
        public bool IsPlayingMusic => false;
        public string? CurrentSongName => null;

        public object? GetPlayingSfx(string Id) => null;

        public void PauseMusic(bool immediate) { }

        public void ResumeMusic(bool immediate, bool restart) { }
    }

    extension(AchievementsManager achievements)
    {
        public void Grant(AchievementsManager.AchievementIds id) { }

        public bool IsGranted(AchievementsManager.AchievementIds id) => false;
    }

    extension(Room room)
    {
        public void UseLocalization(string address) { }
    }
}
