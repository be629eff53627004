namespace Lantern;

/// <summary>Repeats a caption for as long as a sound lasts, and says from which side it comes.</summary>
public sealed class PrayingWoman_CC : Behaviour, IShowsCaptions
{
    float countdown;

    public float CCInterval { get; set; } = 2;
    public string CC_ID { get; set; } = "";
    public AudioSource? audio { get; set; }
    public IEnumerable<string> Captions => [CC_ID];

    protected override void Start() => countdown = CCInterval;

    protected override void Update()
    {
        if (audio.OrNull() is not { IsPlaying: true } || (countdown -= World.Current.Step) > 0)
            return;
        countdown = CCInterval;
        var (left, right) = (false, false);
        if (GameManager.Instance.Logic.PlayerCharacter.OrNull() is { } player)
        {
            var place = Object.FromWorld(player.Object.Position);
            var isNear = place.LengthSquared() <= .01f;
            (left, right) = (isNear || place.X <= 0, isNear || place.X >= 0);
        }
        GameManager.Instance.GameUI.ShowCC(CC_ID, left, right, false);
    }
}
