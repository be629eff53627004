namespace Lantern.Rooms;

/// <summary>A sound that a thing makes by itself for as long as its room is there: a fire, a clock, a drain.</summary>
public sealed class Hum : Behaviour
{
    public string Sound { get; set; } = "";

    protected override void Start() => this.WhenReady(() => GameManager.Instance.Audio.PlaySfx(Sound, source: Get<AudioSource>(), loop: true));
}
