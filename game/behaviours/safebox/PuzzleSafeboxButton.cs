/*
 * Notes in every frame whether the press is held with the cursor over this object, and changes the
 * cursor to match. PuzzleSafebox reads Clicked when its dial is at rest.
 */
namespace Lantern;

/// <summary>Turns the dial for as long as it is held.</summary>
public sealed class PuzzleSafeboxButton : Behaviour
{
    CustomInteractive? customInt;

    public Texture2D? CursorNormal { get; set; }
    public Texture2D? CursorClicked { get; set; }
    public bool Clicked { get; private set; }

    protected override void OnCreate() => customInt = Get<CustomInteractive>();

    protected override void Update()
    {
        Clicked = customInt is { IsCursorOver: true } && PuzzlePress.IsHeld;
        if (customInt is { IsCursorOver: true })
            customInt.CursorHighlight = Clicked ? CursorClicked : CursorNormal;
    }
}
