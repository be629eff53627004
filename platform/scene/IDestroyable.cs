namespace Lantern.Platform;

/// <summary>What can be destroyed while somebody still holds it.</summary>
public interface IDestroyable
{
    bool IsDestroyed { get; }
}

public static class DestroyableExtensions
{
    /// <summary>None once it has been destroyed, so that it can be asked for with "?.".</summary>
    public static T? OrNull<T>(this T? thing)
        where T : class, IDestroyable => thing is { IsDestroyed: false } ? thing : null;
}
