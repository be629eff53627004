namespace Lantern.Tests;

/// <summary>A room without a picture, whose graph answers every step at once, or when the test says so.</summary>
sealed class PlainRoom : Behaviour
{
    public bool Waits { get; set; }
    public List<string> Heard { get; } = [];

    /// <summary>Adds it to the build.</summary>
    public static void Build(string name, bool persistent = true, bool waits = false) => World.Current.Scenes.Add(name, () =>
        {
            var room = new SceneObject("Room");
            room.Add(new Room { PersistantRoom = persistent });
            room.Add(new PlainRoom { Waits = waits });
            return [room];
        });

    protected override void Start()
    {
        var room = Get<Room>()!;
        room.OnGraphAwake += () => Answer("awake", room.GraphAwakeDone);
        room.OnGraphStart += () => Answer("start", room.GraphStartDone);
        room.OnGraphExit += () => Answer("exit", room.GraphExitDone);
    }

    void Answer(string step, Action answer)
    {
        Heard.Add(step);
        if (!Waits)
            answer();
    }
}
