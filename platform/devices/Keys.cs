namespace Lantern.Platform;

public sealed class Keys
{
    readonly Latch[] keys = [.. Enum.GetValues<Key>().Select(static _ => new Latch())];
    string typing = "";

    /// <summary>The letters typed in this frame.</summary>
    public string Typed { get; private set; } = "";

    public bool IsDown(Key key) => keys[(int)key].IsDown;

    public bool WentDown(Key key) => keys[(int)key].WentDown;

    public bool WentUp(Key key) => keys[(int)key].WentUp;

    public void Press(Key key) => keys[(int)key].Press();

    public void Release(Key key) => keys[(int)key].Release();

    public void Type(string letters) => typing += letters;

    internal void Sample()
    {
        foreach (var key in keys)
            key.Sample();
        (Typed, typing) = (typing, "");
    }

    internal void LetGo()
    {
        foreach (var key in keys)
            key.Release();
    }
}
