namespace Lantern;

/// <summary>Rows under one another. Where one is not there, those below it move up.</summary>
sealed class Rows : Behaviour
{
    public Rectangle[] All { get; set; } = [];

    /// <summary>Of the first one, from the middle of the screen.</summary>
    public float Top { get; set; }

    protected override void LateUpdate()
    {
        var y = Top;
        foreach (var row in All)
        {
            if (!row.Object.Active)
                continue;
            row.At = row.At with { Y = y };
            y -= row.Size.Y;
        }
    }
}
