namespace Lantern.Tests;

/// <summary>In a window the next room is built on another thread while this one fades out.</summary>
public sealed class BuildAheadTests
{
    [Fact]
    public void No_plan_touches_the_game_unless_it_says_so()
    {
        var plans = RoomTypeIndex.Of<RoomScene>(typeof(RoomScene).Assembly).Where(plan => !plan.IsAssignableTo(typeof(IDependsOnGame)));
        var (world, hub) = (World.Current, GameManager.Instance);
        (World.Current, GameManager.Instance) = (null!, null!);
        try
        {
            Assert.All(plans, plan => ((RoomScene)Activator.CreateInstance(plan)!).Make());
        }
        finally
        {
            (World.Current, GameManager.Instance) = (world, hub);
        }
    }

    [Theory]
    [InlineData("attic attic", "attic 1, attic 2")]
    [InlineData("cellar attic", "cellar 1, attic 2")]
    public void What_was_built_ahead_serves_the_very_next_visit_only(string visits, string seen)
    {
        using var isBuilt = new ManualResetEventSlim();
        var attics = 0;
        World.Current.Unload();
        var world = World.Current = new() { BuildsAhead = true };
        world.Scenes.Add("attic", Attic, canBuildAhead: true).Add("cellar", () => [new SceneObject("cellar 1")]);

        world.ExpectScene("attic");
        isBuilt.Wait();
        Assert.Equal(seen, string.Join(", ", visits.Split(' ').Select(Visit)));

        SceneObject[] Attic()
        {
            var attic = new SceneObject($"attic {++attics}");
            isBuilt.Set();
            return [attic];
        }

        string Visit(string scene)
        {
            world.LoadScene(scene);
            world.Frame();
            return Assert.Single(world.Objects).Name;
        }
    }
}
