namespace Lantern;

/// <summary>What the frames call and nobody has yet. A real member takes the place of its namesake here.</summary>
static class StandIns
{
    extension(GameManager game)
    {
        public bool IsFullscreen => Screen.FullScreen;

        public void UpdateResolution() => game.GameUI.UpdateStylesForResolution();
    }

    extension(AudioManager audio)
    {
        public void UpdateSfxVolume(float volume) { }

        public void UpdateMusicVolume(float volume) { }
    }
}
