namespace Lantern;

/// <summary>One of the radio's dials. Where it stands is kept for the whole episode.</summary>
public sealed class Ep6RadioDial : Behaviour
{
    SpriteRenderer? spriteRenderer;

    public Sprite[] FramesOn { get; set; } = [];
    public Sprite[] FramesOff { get; set; } = [];
    public int DefaultFrame { get; set; }

    /// <summary>The picture whose state says whether the radio is on.</summary>
    public string GfxRadioBg { get; set; } = "GFX_RADIO_BG";
    public int Value { get; private set; }

    string Flag => $"_{Object.Name}_STATE";

    public void Advance()
    {
        Value = Value + 1 < FramesOff.Length ? Value + 1 : 0;
        GameManager.Instance.Flags.SetFlagNumber(Flag, Value);
        UpdateFrame();
    }

    public void UpdateFrame() => spriteRenderer?.Sprite = (Ep6RadioPuzzle.IsOn(GfxRadioBg) ? FramesOn : FramesOff).ElementAtOrDefault(Value);

    protected override void OnCreate() => spriteRenderer = Get<SpriteRenderer>();

    protected override void Start() => this.WhenReady(Restore);

    void Restore()
    {
        var flags = GameManager.Instance.Flags;
        Value = flags.Exists(Flag) ? (int)flags.GetFlagNumber(Flag) : DefaultFrame;
        if (Value < 0 || Value >= FramesOff.Length)
            Value = 0;
    }
}
