namespace Lantern;

/// <summary>Whole numbers, numbers and texts, each by key.</summary>
public sealed class SaveData
{
    public Dictionary<string, int> SavedInt { get; } = [];
    public Dictionary<string, float> SavedFloat { get; } = [];
    public Dictionary<string, string> SavedString { get; } = [];

    public void Clear()
    {
        SavedInt.Clear();
        SavedFloat.Clear();
        SavedString.Clear();
    }
}
