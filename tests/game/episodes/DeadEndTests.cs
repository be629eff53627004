using System.Reflection;
using Xunit.Sdk;

namespace Lantern.Tests;

/// <summary>A table of mended dead ends; each row is a test. After it, control has to come back or the story has to go on.</summary>
public abstract class DeadEndTests
{
    protected abstract DeadEnd[] Table { get; }

    /// <summary>Parts of errors that are none.</summary>
    protected virtual string[] Expected => [];

    [Theory]
    [Rows]
    public void He_can_go_on(string name)
    {
        var row = Table.Single(row => row.Name == name);
        using var player = new Robot(Device.Mouse) { Expected = Expected };
        player.BeginMidway(row.Room, row.Story.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        row.Play(player);
    }

    /// <summary>He is in the talk that has to come first, leaves it, and then the thing is taken.</summary>
    protected static void OfferTooEarly(Robot player, string item, string target, string leave = "")
    {
        player.Use(item, target);
        if (leave != "")
        {
            player.ReadUntil(() => player.CanSay(leave), "the end of the talk");
            player.Say(leave);
        }
        player.ReadUntil(() => !player.Has(item), "the talk, and the gift");
    }

    /// <summary>The names in the table of the derived class, which member data can't reach.</summary>
    sealed class RowsAttribute : DataAttribute
    {
        public override IEnumerable<object[]> GetData(MethodInfo testMethod) =>
            ((DeadEndTests)Activator.CreateInstance(testMethod.ReflectedType!)!).Table.Select(row => new object[] { row.Name });
    }
}
