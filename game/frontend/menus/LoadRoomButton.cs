namespace Lantern;

/// <summary>Leads to a room.</summary>
public sealed class LoadRoomButton : Behaviour
{
    public float FadeDuration { get; set; } = .3f;
    public bool DoFade { get; set; } = true;

    public void OnClick(string room)
    {
        Get<Button>()?.Enabled = false;
        GameManager.Instance.Logic.StartCutscene();
        if (DoFade)
            GameManager.Instance.SetFadeDuration(FadeDuration);
        GameManager.Instance.LoadRoom(room, DoFade);
    }
}
