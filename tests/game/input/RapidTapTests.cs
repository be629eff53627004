namespace Lantern.Tests;

public sealed class RapidTapTests
{
    /// <summary>A press takes away what is read, never what comes after it: every text has been clear on the screen at some time.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void Nobody_is_quick_enough_to_miss_a_text(Device hands)
    {
        using var player = new Robot(hands);
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.AwaitControl();
        var readers = World.Current.Find<UIRoot>()!.Object.Add<Reader>();

        player.Tap("INT_CLOCK");
        player.Hammer(4);
        player.Tap("ACT_PORTER");
        player.Say(2);
        player.Hammer(8);
        player.Say(3);
        player.Tap("INT_EXIT_HALL_LETTER");
        player.Enter("house_letter");
        player.Tap("INT_LETTER");
        player.Hammer(6);

        Assert.True(readers.Seen.Count >= 6);
        Assert.All(readers.Seen, text => Assert.Equal(1, text.Value));
    }

    /// <summary>Notes how clearly each text was ever seen.</summary>
    sealed class Reader : Behaviour
    {
        public Dictionary<string, float> Seen { get; } = [];

        protected override void LateUpdate()
        {
            var root = Get<UIRoot>()!;
            foreach (var label in (Label[])[root.InventoryFrame.Think, root.DialogFrame.Phrase, root.PaperFrame.Text])
            {
                var clear = label.Alpha * label.Object.GetAbove<CanvasGroup>()!.Alpha;
                if (label.Text != "" && clear > 0)
                    Seen[label.Text] = MathF.Max(Seen.GetValueOrDefault(label.Text), clear);
            }
        }
    }
}
