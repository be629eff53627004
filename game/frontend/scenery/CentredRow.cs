namespace Lantern;

/// <summary>Those below it that are there stand side by side round its middle. All are of one width.</summary>
sealed class CentredRow : Behaviour
{
    const float Gap = 44;

    protected override void LateUpdate()
    {
        var place = (1 - Object.Children.Count(child => child.Active)) / 2f;
        foreach (var child in Object.Children)
        {
            if (child.Active && child.Get<Rectangle>() is { } box)
                box.At = new(place++ * (box.Size.X + Gap), 0);
        }
    }
}
