namespace Lantern.Tests;

// What puzzles ask of a player: a steady hand, and an ear.
public sealed partial class Robot
{
    /// <summary>The caption on the screen; empty when there is none.</summary>
    public string Caption => World.Current.Find<FrameCC>() is { } frame && frame.Get<CanvasGroup>()!.Alpha > 0 ? frame.Text.Text : "";

    /// <summary>Begins in the middle of an episode, with captions, and with what he would carry and have done by then.</summary>
    /// <param name="story">Items, and flags that are set.</param>
    public void BeginMidway(string room, params string[] story)
    {
        Begin($"{EpisodeId.Of(room)}_common");
        Game.Initialize();
        Await(static () => Game.Ready, "the game", reads: false);
        Game.GameUI.ToggleCCEnabled();
        foreach (var part in story)
        {
            if (part.StartsWith("INV_", StringComparison.Ordinal))
                new Act_InventoryAddItem().In(part);
            else
                Game.Flags.SetFlagBool(part, true);
        }
        World.Current.LoadScene(room);
        Enter(room);
    }

    /// <summary>Presses a key or a button of a close-up, and keeps it down for so long.</summary>
    public void Hold(string name, float seconds = .1f)
    {
        Next(name);
        AwaitControl();
        hand.Hold(Approach(Eyes.Find(name)), (int)(seconds / World.FrameSeconds));
    }

    /// <summary>Sets out for a place from which he may not come back.</summary>
    public void MakeFor(string name)
    {
        Next(name);
        AwaitControl();
        var place = Eyes.Find(name).Position;
        hand.Tap(FloorNear(new(place.X, place.Y)));
    }

    /// <summary>Looks on, and touches nothing.</summary>
    public void Watch(Func<bool> until, string what)
    {
        Next(what);
        Await(until, what, reads: false, seconds: 30);
    }

    /// <summary>Through a door, shut or open, though the same scene may lie behind it.</summary>
    public void GoOn(string door)
    {
        AwaitControl();
        var here = Game.CurrentRoom;
        if (Eyes.Find(door).Get<Door>() is { IsClosed: true })
            Tap(door);
        Tap(door);
        Await(() => Game.CurrentRoom != here, "the next room");
        AwaitControl();
    }

    public bool Knows(string flag) => Game.Flags.GetFlagBool(flag);
}
