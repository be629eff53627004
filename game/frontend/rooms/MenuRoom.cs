using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>A menu of the front of the house. All of them are in the theatre; what is on the stage says which one it is.</summary>
public abstract partial class MenuRoom : RoomScene
{
    /// <summary>Where the stage ends. Below it, in the dark of the stalls, lie the ways out.</summary>
    private protected const float Ramp = 960;

    public override IEnumerable<SceneObject> Objects => [Canvas, .. base.Objects];

    public override string Episode => "general";

    protected override bool IsMenu => true;

    /// <summary>The backcloth that is seen; without one the curtain is shut.</summary>
    protected virtual string? Play => null;

    /// <summary>A game controller steps through its buttons in the order in which they are written: column by column.</summary>
    private protected ControlBuilder Canvas { get; } = new ControlBuilder("Canvas", SKRect.Create(View.Width, View.Height)).On(UiLayers.Menus);

    protected override void Build()
    {
        if (Play == null)
            ShutCurtain();
        else
            OpenCurtain(EpisodeArtwork.Of(Play).Picture);
        Hang(960, -30, Dimmed(Valance(1980, 92, 11))).Tone(.06f);
        DarkBelow(Ramp, .05f);
        Hang(960, Ramp + 2, Footlights(12, 270)).Tone(.04f).Size(.56f);
        Write();
    }

    protected abstract void Write();

    void ShutCurtain()
    {
        Mood = Moods.Plush;
        Backlight(960, 900, 1300, .62f);
        Hang(960, 0, Folds(1920, Ramp));
    }

    void OpenCurtain(Scene cloth)
    {
        (Picture.Mood, Picture.Light, Picture.Reach, Picture.Mist) = (cloth.Mood, cloth.Light, cloth.Reach, cloth.Mist);
        foreach (var drawing in cloth.Drawings)
            Picture.Add(drawing);
        Hang(0, 0, StageCurtain(170, Ramp)).Tone(.06f);
        Hang(1920, 0, StageCurtain(170, Ramp)).Tone(.06f).Flip();
        Front(1480, 1150, Seats(6, 170));
    }
}
