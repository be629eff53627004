using System.Runtime.CompilerServices;

namespace Lantern.Graphs;

/// <summary>One fade of a label. The newest has the label; one that was overtaken only comes to its end.</summary>
sealed class LabelFade
{
    static readonly ConditionalWeakTable<Label, LabelFade> newest = [];
    readonly Label label;

    /// <param name="color">None leaves the text its own, which may have paled a little by now.</param>
    public LabelFade(Label label, Color? color = null)
    {
        var own = newest.TryGetValue(label, out var overtaken) ? overtaken.Whole : label.Color;
        Whole = color ?? own with { A = own.A == 0 ? 1 : own.A };
        this.label = label;
        newest.AddOrUpdate(label, this);
    }

    /// <summary>Of the text when it is all there.</summary>
    public Color Whole { get; }
    public Color Color
    {
        get => label.Color;
        set
        {
            if (HasLabel)
                label.Color = value;
        }
    }

    bool HasLabel => newest.TryGetValue(label, out var fade) && fade == this;

    public void End(Color color)
    {
        Color = color;
        if (HasLabel)
            newest.Remove(label);
    }
}
