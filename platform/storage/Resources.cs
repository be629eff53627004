namespace Lantern.Platform;

/// <summary>What the build carries under a name: texts, and templates of objects to copy.</summary>
public sealed class Resources
{
    readonly Dictionary<string, string> texts = [];
    readonly Dictionary<string, Lazy<SceneObject>> templates = [];

    public Resources Add(string name, string text)
    {
        texts.Add(name, text);
        return this;
    }

    /// <param name="build">Asked when the template is first wanted.</param>
    public Resources Add(string name, Func<SceneObject> build)
    {
        templates.Add(name, new(build));
        return this;
    }

    public string? Text(string name) => texts.GetValueOrDefault(name);

    /// <summary>It sleeps; <see cref="World.Copy"/> makes living ones of it.</summary>
    public SceneObject? Template(string name) => templates.GetValueOrDefault(name)?.Value;
}
