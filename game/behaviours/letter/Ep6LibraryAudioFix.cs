namespace Lantern;

/// <summary>The library is heard from where the player stands, not from where he is seen.</summary>
public sealed class Ep6LibraryAudioFix : Behaviour
{
    bool cameraFixed;
    bool playerFixed;

    protected override void Update()
    {
        if (!cameraFixed && Camera.Main is { } camera)
        {
            camera.Get<AudioListener>()?.Enabled = false;
            cameraFixed = true;
        }
        if (playerFixed || GameManager.Instance.Logic?.PlayerCharacter.OrNull() is not { } player)
            return;
        player.Object.Add(new AudioListener());
        playerFixed = true;
    }
}
