using static Lantern.LogicManager;

namespace Lantern;

/// <summary>A button on the globe's stand. A press that slides off keeps its look until it is let go.</summary>
public sealed class Ep6GlobeButton : Behaviour
{
    CustomInteractive? customInt;
    SpriteRenderer? sprRenderer;
    Ep6GlobePuzzle? puzzle;

    public Sprite? SpriteNormal { get; set; }
    public Sprite? SpritePressed { get; set; }
    public Texture2D? CursorNormal { get; set; }
    public Texture2D? CursorClicked { get; set; }
    public int ButtonIndex { get; set; }

    /// <summary>What moves with every press, and its state for this button.</summary>
    public SceneObject? Globe { get; set; }
    public string Heeling { get; set; } = "";
    public string SoundEffect { get; set; } = "SFX_GLOBE_BUTTON";
    public bool Clicked { get; private set; }

    public void Disable()
    {
        Clicked = false;
        sprRenderer?.Sprite = SpriteNormal;
        customInt?.Enabled = false;
        Get<Collider>()?.Enabled = false;
    }

    protected override void OnCreate()
    {
        customInt = Get<CustomInteractive>();
        sprRenderer = Get<SpriteRenderer>();
        puzzle = World.Current.Find<Ep6GlobePuzzle>();
        puzzle?.RegisterButton(this);
    }

    protected override void Update()
    {
        if (customInt is not { Enabled: true } || !GameManager.Instance.Ready)
            return;
        var prevClicked = Clicked;
        var isHeld = PuzzlePress.IsHeld;
        var isInteractive = GameManager.Instance.Logic.CurrentState == LogicStates.Interactive;
        Clicked = customInt.IsCursorOver && isInteractive && isHeld;
        if (Clicked)
            Look(SpritePressed, CursorClicked);
        else if (customInt.IsCursorOver || (isInteractive && !isHeld))
            Look(SpriteNormal, CursorNormal);
        if (!Clicked || prevClicked)
            return;
        GameManager.Instance.Audio.PlaySfx(SoundEffect);
        Globe?.Get<Animator>()?.Play(Heeling, 0, 0);
        puzzle?.ClickedButton(ButtonIndex);
    }

    void Look(Sprite? sprite, Texture2D? cursor)
    {
        sprRenderer?.Sprite = sprite;
        customInt!.CursorHighlight = cursor;
    }
}
