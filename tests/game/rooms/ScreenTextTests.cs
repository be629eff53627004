using SkiaSharp;

namespace Lantern.Tests;

public sealed class ScreenTextTests
{
    static readonly SKRectI upper = SKRectI.Create(0, 0, 480, 100);
    static readonly SKRectI lower = SKRectI.Create(0, 135, 480, 100);

    /// <summary>What belongs to the view goes dark with it; the other is told in the dark.</summary>
    [Fact]
    public void Only_a_text_of_the_screen_can_be_read_while_it_is_dark()
    {
        TestWorld.Open("EP1");
        World.Current.Load([.. new Page().Make().Objects]);
        GameManager.Instance.GameUI.FadeIn(0);
        World.Current.Run(.1f);
        Assert.All([upper, lower], text => Assert.InRange(Sight.Brightest(text), 200, 255));

        GameManager.Instance.GameUI.FadeOut(0);
        World.Current.Run(.1f);
        Assert.InRange(Sight.Brightest(upper), 200, 255);
        Assert.InRange(Sight.Brightest(lower), 0, 20);
    }

    sealed class Page : RoomScene
    {
        protected override void Build()
        {
            Mood = Moods.Black;
            Write(ScreenText("told", 960, 200));
            Write(ViewText("seen", 960, 740));
        }

        static void Write(ObjectBuilder text) => text.Object.Get<Label>()!.Text = "He counted the stairs.";
    }
}
