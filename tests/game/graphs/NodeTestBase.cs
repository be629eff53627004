/*
 * Begins a furnished room for each derived test, waits until the player has control and loads a
 * graph that takes nodes.
 */
namespace Lantern.Tests;

/// <summary>Tests that need a room with a player, a porter and a camera in it. Nodes may complain there.</summary>
public abstract class NodeTestBase : IDisposable
{
    protected NodeTestBase()
    {
        Guest.Begin("house_hall", furnish: Guesthouse.Build);
        Guest.AwaitControl();
        Hand = TestWorld.Load(new NodeHostGraph_Component()).ExposedVariables;
        World.Current.Frame();
        // Comes last, so that errors from setting up are not blamed on the test.
        TestWorld.Errors.Clear();
    }

    protected static GameManager Game => GameManager.Instance;
    protected static SceneObject Player => Game.Characters.Find("Guest")!.Object;
    protected static SceneObject Clock => World.Current.Find("INT_CLOCK")!;

    /// <summary>
    /// Initialised before the constructor body runs, which already needs it; Dispose ends it after
    /// each test.
    /// </summary>
    protected Robot Guest { get; } = new(Device.Mouse);
    protected NodeHostGraph Hand { get; }
    protected List<string> Heard { get; } = [];

    public void Dispose() => Guest.Dispose();

    protected static bool IsSeen(SceneObject thing) => thing.Get<SpriteRenderer>()!.Enabled;

    protected GraphLogic.GraphEventHandler Hear(string word) => (_, _) => Heard.Add(word);
}
