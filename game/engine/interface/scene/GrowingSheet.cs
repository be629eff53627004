using System.Numerics;

namespace Lantern;

/// <summary>A sheet as large as what is written on it. What would not fit on any is written smaller.</summary>
sealed class GrowingSheet : Behaviour
{
    const float Highest = 1056;

    static readonly float[] widths = [620, 800, 980, 1160, 1340, 1520, 1640];

    (string, int, Font, float) written;

    public Label Words { get; set; } = null!;
    public float Margin { get; set; } = 84;

    /// <summary>All that will stand there, while it is still being written: so much room it has from the start.</summary>
    public string Whole { get; set; } = "";

    protected override void LateUpdate()
    {
        var text = Words.Text;
        var now = (Whole == "" ? text : Whole, Words.Size, Words.Font, Words.LineSpacing);
        if (now == written || now.Item1 == "")
            return;
        written = now;
        Words.Text = now.Item1;
        Fit();
        Words.Text = text;
    }

    void Fit()
    {
        var room = Highest - 2 * Margin;
        var box = Words.Get<Rectangle>()!;
        foreach (var most in widths)
        {
            box.Size = new(most, 0);
            if (Words.PreferredHeight <= MathF.Min(room, most * .82f))
                break;
        }
        var (width, height) = (Words.PreferredWidth + 1, Words.PreferredHeight);
        var scale = MathF.Min(1, room / height);
        box.Size = new(width, height);
        box.Object.LocalScale = new(scale);
        Get<Rectangle>()!.Size = new Vector2(width, height) * scale + new Vector2(2 * Margin);
    }
}
