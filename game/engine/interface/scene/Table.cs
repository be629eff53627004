namespace Lantern;

/// <summary>Cells of one size, row by row, in the middle of the screen however few of them are there.</summary>
sealed class Table : Behaviour
{
    public int Columns { get; set; }

    /// <summary>Those that are not there are the last ones.</summary>
    public List<Rectangle> Cells { get; } = [];

    protected override void LateUpdate()
    {
        var count = Cells.FindLastIndex(static cell => cell.Object.Active) + 1;
        var (columns, rows) = (Math.Min(count, Columns), (count + Columns - 1) / Columns);
        for (var i = 0; i < count; i++)
            Cells[i].At = Cells[i].Size * new System.Numerics.Vector2(i % Columns - (columns - 1) / 2f, (rows - 1) / 2f - i / Columns);
    }
}
