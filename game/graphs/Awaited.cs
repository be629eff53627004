namespace Lantern;

/// <summary>
/// What graphs will call of managers that are being built. Each line gives way to the real member by itself, as soon as there is one;
/// the file goes when all of them have come.
/// </summary>
static class Awaited
{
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
}
