namespace Lantern.Platform;

/// <summary>A scene that has been asked for. Whoever waits for it goes on, even if there is no such scene.</summary>
public sealed class SceneLoad : Wait
{
    bool isOver;

    internal SceneLoad(string name, bool besides) => (Name, Besides) = (name, besides);

    public string Name { get; }
    public bool Besides { get; }

    protected internal override bool IsOver => isOver;

    internal void Finish() => isOver = true;
}
