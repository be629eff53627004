using System.Numerics;

namespace Lantern.Tests;

/// <summary>
/// Plays the game with its real devices, and knows of it what can be seen on the screen. Before every step it reads what there is to read
/// and waits until it has control; a step that can't be done ends the play with one line that says why.
/// </summary>
public sealed partial class Robot
{
    readonly Hand hand;
    readonly int seed;

    /// <param name="seed">For all that the game leaves to chance.</param>
    public Robot(Device hands, int seed = 0)
    {
        (hand, this.seed) = (Hand.Of(hands), seed);
        Log.Written += Listen;
    }

    static GameManager Game => GameManager.Instance;

    static LogicManager Logic => Game.Logic;

    /// <summary>Not the hub's name for it: a main menu puts another there when it reads its record.</summary>
    static string Here => World.Current.ActiveScene;

    /// <summary>Starts the game in a room.</summary>
    /// <param name="machine">With what an earlier play has left there.</param>
    /// <param name="furnish">What the game holds besides.</param>
    public void Begin(string room, Machine? machine = null, Action<World>? furnish = null)
    {
        Next(room);
        World.Current.Unload();
        var world = GameBootstrap.Open(machine ?? new Machine());
        world.Random = new(seed);
        furnish?.Invoke(world);
        GameBootstrap.EnableEpisode(EpisodeId.Of(room));
        world.Resources["setup"] += $"\ndefault={EpisodeId.Of(room).ToUpperInvariant()}";
        hand.TakeUp();
        World.Current.LoadScene(room);
        World.Current.Frame();
    }

    /// <summary>Uses a thing, a door or somebody, and stays until it has been reached.</summary>
    public void Tap(string name)
    {
        Next(name);
        AwaitControl();
        hand.Tap(Approach(Eyes.Find(name)));
        AwaitArrival();
    }

    /// <summary>Takes something out of the inventory and uses it on a thing of the room, or on something else that is carried.</summary>
    public void Use(string item, string target)
    {
        Next($"{item}, {target}");
        AwaitControl();
        var slot = SlotOf(item);
        if (Has(target))
        {
            hand.Use(slot, SlotOf(target));
            return;
        }
        hand.Use(slot, Approach(Eyes.Find(target), isTarget: true));
        AwaitArrival();
    }

    /// <summary>To the place of something, without using it.</summary>
    public void WalkTo(string name)
    {
        Next(name);
        AwaitControl();
        var place = Eyes.Find(name).Position;
        for (var walks = 0; walks < MostWalks; walks++)
        {
            var wasInView = Eyes.IsInView(Camera.Main!.WorldToScreen(place));
            if (!WalkTowards(new(place.X, place.Y)) || wasInView)
                break;
        }
    }

    /// <summary>There is a text, and it is tapped away.</summary>
    public void Read()
    {
        Next();
        Await(static () => HasText, "a text", reads: false);
        hand.TapAnywhere();
    }

    /// <summary>Gives an answer in a conversation, counted from 1.</summary>
    public void Say(int number)
    {
        Next($"{number}");
        Await(static () => HasChoice, "something to say");
        var frame = World.Current.Find<FrameDialog>()!;
        var answer = new[] { frame.Option1, frame.Option2, frame.Option3, frame.Option4 }[number - 1].Get<Button>()!;
        Await(() => answer.CanBePressed, "that answer", reads: false, seconds: 3);
        hand.Press(answer);
    }

    /// <summary>Until that room can be played, by whatever way it is entered.</summary>
    public void Enter(string room)
    {
        Arrive(room);
        AwaitControl();
    }

    /// <summary>Until that room is there, though it may still have much to tell.</summary>
    public void Arrive(string room)
    {
        Next(room);
        Await(() => Here == room, "that room");
    }

    public void Pause()
    {
        Next();
        Await(
            static () => Game is { Ready: true, CanPause: true, CurrentRoom.CurrState: Room.RoomStates.GRAPH_START or Room.RoomStates.PLAYING },
            "a moment in which the game can be paused"
        );
        Rest(.5f);
        hand.Pause();
        Await(static () => Logic.IsPaused, "the pause menu", reads: false, seconds: 1);
        Rest(.5f);
    }

    /// <summary>Presses the button whose text begins so.</summary>
    public void Press(string text)
    {
        Next(text);
        var button = Eyes.Buttons.FirstOrDefault(button => button.Text.StartsWith(text, StringComparison.OrdinalIgnoreCase)).Button;
        if (button == null)
            throw new Stuck($"there is no such button, only {string.Join(" / ", Eyes.Buttons.Select(other => other.Text))}");
        hand.Press(button);
        Rest(.5f);
    }

    /// <summary>Has everything shown that can be used, and tells where there are signs.</summary>
    public IReadOnlyList<Vector2> Reveal()
    {
        Next();
        AwaitControl();
        hand.Reveal(true);
        Rest(.5f);
        Vector2[] signs = [.. World.Current.FindAll<Icon>().Select(icon => new Vector2(icon.Object.Position.X, icon.Object.Position.Y))];
        hand.Reveal(false);
        Rest(.5f);
        return signs;
    }

    /// <summary>It is in this room, and can be touched.</summary>
    public bool Sees(string name) => Logic.FindIndexableItem(name)?.Get<Collider>() is { IsLive: true };

    public bool HasBeenIn(string room) => rooms.Contains(room);

    public bool Has(string item) => Game.Inventory.GetItemFromInventory(item) != null;

    static Button SlotOf(string item)
    {
        var frame = World.Current.Find<FrameInventory>()!;
        var place = Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().ToList().FindIndex(carried => carried.item.ItemName == item);
        return place >= 0 ? frame.Items[place].Object.GetBelow<Button>()! : throw new Stuck($"{item} is not carried");
    }
}
