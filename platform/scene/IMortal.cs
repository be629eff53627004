namespace Lantern.Platform;

/// <summary>What can be destroyed while somebody still holds it.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

public static class Mortality
{
    /// <summary>None once it has been destroyed, so that it can be asked for with "?.".</summary>
    public static T? Living<T>(this T? thing)
        where T : class, IMortal => thing is { IsDestroyed: false } ? thing : null;
}
