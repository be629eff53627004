namespace Lantern.Platform;

/// <summary>What is drawn over what: a layer over the ones before it, within a layer by order, then by nearness.</summary>
public static class SortingLayers
{
    public const string Background = "Background";
    public const string Default = "Default";
    public const string BeforePlayer = "BeforePlayer";

    /// <summary>People, and the things among which they walk.</summary>
    public const string Characters = "Characters";
    public const string AfterPlayer = "AfterPlayer";

    /// <summary>Nearer than the stage, dark and out of focus.</summary>
    public const string Front = "Front";
    public const string UI = "UI";

    static readonly string[] names = [Background, Default, BeforePlayer, Characters, AfterPlayer, Front, UI];

    public static IReadOnlyList<string> Names => names;

    /// <summary>An unknown name is that of the default layer.</summary>
    public static int Number(string name)
    {
        var number = Array.IndexOf(names, name);
        return number < 0 ? 1 : number;
    }

    public static string Name(int number) => number >= 0 && number < names.Length ? names[number] : Default;
}
