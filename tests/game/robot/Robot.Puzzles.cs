using System.Numerics;

namespace Lantern.Tests;

// What puzzles ask of a player: a steady hand, and an ear.
public sealed partial class Robot
{
    /// <summary>The caption on the screen; empty when there is none.</summary>
    public string Caption => World.Current.Find<FrameCC>() is { } frame && frame.Get<CanvasGroup>()!.Alpha > 0 ? frame.Text.Text : "";

    /// <summary>Begins in the middle of an episode, with captions, and with what he would carry and have done by then.</summary>
    /// <param name="story">Items, flags that are set, and numbers: "INV_KEY", "COAT_HANG", "PRAYERS=3".</param>
    public void BeginMidway(string room, params string[] story)
    {
        OpenBehindTheMenus(room);
        Game.GameUI.ToggleCCEnabled();
        foreach (var part in story)
        {
            if (Game.Inventory.GetItemFromCatalog(part) != null)
                new Act_InventoryAddItem().In(part);
            else if (part.Split('=') is [var flag, var number])
                Game.Flags.SetFlagNumber(flag, double.Parse(number));
            else
                Game.Flags.SetFlagBool(part, true);
        }
        World.Current.LoadScene(room);
        Arrive(room);
        Settle();
    }

    /// <summary>Is put into that room, without a door.</summary>
    public void JumpTo(string room)
    {
        Next(room);
        TakeControl();
        var left = Game.CurrentRoom;
        Game.LoadRoom(room, false);
        Await(() => Game.CurrentRoom != left, "that room");
        Settle();
    }

    /// <summary>The room is loaded anew, as after a visit elsewhere.</summary>
    public void ComeBack()
    {
        AwaitControl();
        JumpTo(Here);
    }

    /// <summary>Closes the game, opens it again and goes on in this room.</summary>
    public void GoOnAnotherDay()
    {
        Next();
        AwaitControl();
        var room = Here;
        OpenBehindTheMenus(room, World.Current.Machine);
        Game.ContinueGame(false);
        Arrive(room);
        Settle();
    }

    void OpenBehindTheMenus(string room, Machine? machine = null)
    {
        Begin($"{EpisodeId.Of(room)}_common", machine);
        Game.Initialize();
        Await(static () => Game.Ready, "the game", reads: false);
    }

    /// <summary>Presses a key or a button of a close-up, and keeps it down for so long.</summary>
    public void Hold(string name, float seconds = .1f)
    {
        Next(name);
        Grab(name);
        Rest(seconds);
        hand.LetGo();
    }

    public void HoldUntil(string name, Func<bool> until)
    {
        Next(name);
        Grab(name);
        Await(until, "the moment to let go", reads: false, seconds: 60);
        hand.LetGo();
    }

    /// <summary>Presses on one thing of a close-up, and lets go over the other.</summary>
    public void Drag(string name, string onto)
    {
        Next($"{name}, {onto}");
        var from = Grab(name);
        var goal = Eyes.Find(onto);
        SlideAndLetGo(from, Camera.Main!.WorldToScreen(goal.Get<Collider>() is { } outline ? new(outline.Bounds.Center, 0) : goal.Position));
    }

    /// <summary>So far aside and down, in pixels of the plan.</summary>
    public void Drag(string name, float x, float y)
    {
        Next($"{name}, {x}, {y}");
        var from = Grab(name);
        SlideAndLetGo(from, Camera.Main!.WorldToScreen(new(Camera.Main.ScreenToWorld(from) + new Vector2(x, -y) / Sprite.Unit, 0)));
    }

    /// <summary>Sets out for a place from which he may not come back.</summary>
    public void MakeFor(string name)
    {
        Next(name);
        TakeControl();
        var place = Eyes.Find(name).Position;
        hand.Tap(FloorNear(new(place.X, place.Y), orBeyond: true));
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

    Vector2 Grab(string name)
    {
        TakeControl();
        var place = Approach(Eyes.Find(name));
        hand.Grab(place);
        return place;
    }

    void SlideAndLetGo(Vector2 from, Vector2 to)
    {
        const int steps = 30;
        Rest(.1f);
        for (var step = 1; step <= steps; step++)
            hand.Slide(Vector2.Lerp(from, to, (float)step / steps));
        hand.LetGo();
    }
}
