namespace Lantern;

/// <summary>Lets a button be heard, unless the room is being left.</summary>
public sealed class PlaySfx : Behaviour
{
    public void PlayFx(string sfx)
    {
        if (GameManager.Instance.RoomBeingLoaded == "")
            GameManager.Instance.Audio.PlaySfx(sfx);
    }
}
