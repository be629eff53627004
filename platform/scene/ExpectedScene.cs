using Lantern.Art;

namespace Lantern.Platform;

/// <summary>A scene that is built on another core while the one before it fades out. Building must therefore not touch the world.</summary>
sealed class ExpectedScene(string name, Func<IReadOnlyList<SceneObject>> build)
{
    readonly Task<IReadOnlyList<SceneObject>> objects = Task.Run(build);

    /// <summary>None until it has been built, and none if there is nothing to bake.</summary>
    public Scene? Picture =>
        field ??= objects.IsCompletedSuccessfully
            ? objects.Result.Select(thing => thing.Get<Backdrop>()).FirstOrDefault(backdrop => backdrop is { IsBlank: false })?.Picture
            : null;

    public bool Is(string other) => name.Equals(other, StringComparison.OrdinalIgnoreCase);

    /// <summary>Waits for them, and throws what building threw.</summary>
    public IReadOnlyList<SceneObject> Take() => objects.GetAwaiter().GetResult();
}
