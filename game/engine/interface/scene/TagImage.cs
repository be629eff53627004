using System.Runtime.CompilerServices;

namespace Lantern;

/// <summary>An item on its paper tag. Under the pointer, and while the item is in hand, the tag is lifted into the light.</summary>
sealed class TagImage : Image
{
    const float Lift = 8,
        LiftInFrame = 1.6f;

    /// <summary>A tag is drawn once, however often it moves up or its item changes its looks.</summary>
    static readonly ConditionalWeakTable<Cut, Painting[]> tags = [];

    Painting[] looks = [];
    float lifted;

    public Button Button { get; set; } = null!;

    bool IsChosen => Button.IsAimedAt || GameManager.Instance.Logic.CurrentInventoryItemCombining?.CurrentInventoryTexture == Sprite;

    protected override Painting PaintingOf(Cut cut)
    {
        looks = tags.GetValue(cut, item => [Paint(item, held: false), Paint(item, held: true)]);
        return looks[0];
    }

    protected override void LateUpdate()
    {
        if (Painting == null)
            return;
        var step = Math.Clamp((IsChosen ? Lift : 0) - lifted, -LiftInFrame, LiftInFrame);
        lifted += step;
        Get<Rectangle>()!.At += new System.Numerics.Vector2(0, step);
        Painting = looks[IsChosen ? 1 : 0];
    }

    static Painting Paint(Cut item, bool held) => new((canvas, size) => Tag.Draw(canvas, item, 0, 0, size.Width, held), Margin: 8);
}
