namespace Lantern;

/// <summary>Scraps of thought that come up anywhere, in any colour. Each stays until its text is used again.</summary>
public sealed class CrazyFTs : Behaviour
{
    const float Forever = 9999;

    float timeLeft;
    int currentFT;

    public float Interval { get; set; } = 3;
    public FloatingText[] FloatingTexts { get; set; } = [];
    public string[] Phrases { get; set; } = [];

    /// <summary>Where they can come up.</summary>
    public SceneObject[] Slots { get; set; } = [];
    public Color[] Colors { get; set; } = [];

    protected override void Start() => timeLeft = Interval;

    protected override void Update()
    {
        if ((timeLeft -= World.Current.Step) > 0 || FloatingTexts is [] || Phrases is [] || Slots is [] || Colors is [])
            return;
        var text = FloatingTexts[currentFT];
        text.Object.Position = Any(Slots).Position;
        text.TextColor = Any(Colors);
        text.Show(Any(Phrases), Forever, null);
        timeLeft = Interval;
        currentFT = (currentFT + 1) % FloatingTexts.Length;
    }

    static T Any<T>(T[] list) => list[World.Current.Random.Next(list.Length)];
}
