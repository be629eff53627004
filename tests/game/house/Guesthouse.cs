using System.Numerics;
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>The game with the small house in it, and somebody who plays there with the pointer alone.</summary>
static class Guesthouse
{
    static readonly Book book = Book.Read(
        Directory
            .EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "house"), "*", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(AppContext.BaseDirectory, file).Replace('\\', '/'), File.ReadAllText(file)))
    );

    static GameManager Game => GameManager.Instance;

    static LogicManager Logic => Game.Logic;

    /// <summary>Begins in that room, as a player's first one.</summary>
    public static void Enter(string room)
    {
        Theatre.Clear();
        var world = House.Open(new Machine());
        world.Resources["setup"] = "episodes=HOUSE,EP1";
        world.Languages.Add("House", book);
        world.Scenes.Add("house_common", () => []);
        world.Scenes.Add<house_hall>().Add<house_pantry>().Add<house_letter>();
        Rooms.Catalogues.Add(world.Templates, typeof(Guesthouse).Assembly, book);
        world.LoadScene(room);
        Await(() => Game.CurrentRoom?.CurrState == Room.RoomStates.PLAYING && !Game.WaitingForFinishFade);
    }

    /// <summary>Taps on a thing, reads what there is to read, and waits until the player can act again or has to choose.</summary>
    public static void Tap(string name)
    {
        var outline = Logic.FindIndexableItem(name)?.Get<Collider>() ?? throw new InvalidOperationException($"there is no {name}");
        TapAt(outline.Bounds.Center);
        Await(IsFree);
    }

    /// <summary>A place of the room.</summary>
    public static void TapAt(Vector2 place)
    {
        var point = new Vector3(Camera.Main!.WorldToScreen(new(place, 0)), 0);
        Game.Input.UpdateCursor(point);
        Game.Input.DoTap(point);
    }

    public static void Choose(int number)
    {
        Logic.DialogChoicePick(number);
        Await(IsFree);
    }

    public static void Await(Func<bool> condition)
    {
        for (var frame = 0; frame < 60 * 60; frame++)
        {
            World.Current.Frame();
            if (Game.Ready)
                Game.Update();
            if (condition())
                return;
            if (Game.Ready && Logic.CurrentState is ThinkSkip or DialogSkip or PaperSkip or TitleSkip or MonologueSkip)
                Game.Input.DoTap(default);
        }
        Assert.Fail($"{Logic.CurrentState}\n{string.Join("\n", Theatre.Errors)}");
    }

    static bool IsFree() => Logic.CurrentState is DialogChoices || Logic.CurrentState == Interactive && !Game.WaitingForFinishFade && !IsWalking;

    static bool IsWalking => Logic.PlayerCharacter.Living()?.Get<PathAgent>() is { HasPath: true };

    static SceneList Add<T>(this SceneList scenes)
        where T : Rooms.RoomScene, new() => scenes.Add(typeof(T).Name, () => [.. new T().Make().Objects]);
}
