using System.Reflection;
using Xunit.Sdk;

namespace Lantern.Tests;

/// <summary>
/// A table of what is done to things; each row is a test. Afterwards the whole room has to look the same at the next visit, and again
/// when the game was closed in between.
/// </summary>
public abstract class StateTests
{
    protected abstract Deed[] Table { get; }

    [Theory]
    [Rows]
    public void It_is_still_done(string name)
    {
        var deed = Table.Single(row => row.Name == name);
        using var player = new Robot(Device.Mouse);
        player.BeginMidway(deed.Room, deed.Story.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var untouched = RoomLook.Of(player);
        deed.Play(player);
        var done = RoomLook.Of(player);
        Assert.True(done.IsUnlike(untouched));

        player.ComeBack();
        Assert.Equal("", RoomLook.Of(player).DifferencesFrom(done, deed.Passing));
        player.GoOnAnotherDay();
        Assert.Equal("", RoomLook.Of(player).DifferencesFrom(done, deed.Passing));
    }

    /// <summary>The names in the table of the derived class, which member data can't reach.</summary>
    sealed class RowsAttribute : DataAttribute
    {
        public override IEnumerable<object[]> GetData(MethodInfo testMethod) =>
            ((StateTests)Activator.CreateInstance(testMethod.ReflectedType!)!).Table.Select(row => new object[] { row.Name });
    }
}
