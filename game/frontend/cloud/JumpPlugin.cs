namespace Lantern;

/// <summary>Stands for the page that hosts the web build: it says who plays, as soon as it knows.</summary>
public sealed class JumpPlugin : Behaviour
{
    public event Action? Initialized;

    public string UserId { get; private set; } = "";

    /// <summary>Called by the page.</summary>
    public void Initialize(string userId)
    {
        UserId = userId;
        Initialized?.Invoke();
    }
}
