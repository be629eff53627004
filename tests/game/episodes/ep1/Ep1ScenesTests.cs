using System.Numerics;

namespace Lantern.Tests;

/// <summary>The told scenes of episode 1 show what they are there to show.</summary>
public sealed class Ep1ScenesTests
{
    public Ep1ScenesTests() => TestWorld.Open("EP1");

    static GameManager Game => GameManager.Instance;

    [Fact]
    public void A_way_passes_its_places_on_time_and_rests_at_its_ends()
    {
        var way = Cue.Through((1, 0, 0), (2, 100, 50), (5, 400, -20));
        Assert.Equal([Vector2.Zero, Vector2.Zero, new(100, 50), new(400, -20), new(400, -20)], new float[] { 0, 1, 2, 5, 9 }.Select(way));
        Assert.Equal(25, Cue.Through((0, 0, 0), (4, 100, 0))(1).X, 3);
    }

    [Fact]
    public void The_wind_of_the_station_begins_by_itself_and_stays_behind()
    {
        World.Current.LoadScene("ep1_trainStation");
        World.Current.Run(30);
        Assert.NotNull(Game.Audio.GetPlayingSfx("FX_AMBIENCE"));
        TestWorld.DismissText();
        TestWorld.Run(() => Game.CurrentRoomName == "ep1_entrance");
        Assert.Null(Game.Audio.GetPlayingSfx("FX_AMBIENCE"));
    }

    [Fact]
    public void The_view_travels_to_where_the_title_of_the_chapter_stands()
    {
        World.Current.LoadScene("ep1_entrance");
        World.Current.Run(2);
        TestWorld.DismissText();
        TestWorld.Run(() => Game.Logic.CurrentState == LogicManager.LogicStates.CustomSkip);
        var title = Camera.Main!.WorldToScreen(World.Current.Find("FT_CHAPTER_SUBTITLE")!.Position);
        Assert.Equal(Screen.Width / 2f, title.X, 1f);
        Assert.InRange(title.Y, Screen.Height * .2f, Screen.Height * .6f);
    }

    [Fact]
    public void What_goes_with_a_movement_waits_for_it()
    {
        World.Current.LoadScene("ep1_atticIntro");
        World.Current.Run(3);
        var before = Seen();
        Game.Logic.PlayerCharacter!.Object.Get<Animator>()!.Play("Suicide");
        World.Current.Run(6);
        Assert.Null(Game.Logic.PlayerCharacter.Object.Get<SpriteRenderer>()!.Sprite);
        Assert.True(Seen() > before, "no crow has come");

        static int Seen() => World.Current.FindAll<SpriteRenderer>().Count(picture => picture is { Enabled: true, Color.A: > 0 });
    }

    /// <summary>He answers once, and reads on all the same.</summary>
    [Fact]
    public void The_letters_of_the_finale_can_be_put_down_but_not_left()
    {
        using var player = new Robot(Device.Pad);
        player.BeginMidway("ep1_atticOutro");
        player.Tap("INT_ZAVAVIR");
        player.AwaitControl();
        player.SetOutFor("INT_ZAVAVIR");
        player.ReadUntil(() => Game.GameUI.PaperVisible, "the first letter");
        PutDown();
        player.Watch(() => Game.Logic.CurrentState == LogicManager.LogicStates.ThinkSkip, "his answer", 1);
        player.Read();
        PutDown();
        PutDown();
        player.Arrive("ep1_credits");

        void PutDown()
        {
            player.Watch(() => Game.Logic.CurrentState == LogicManager.LogicStates.PaperSkip, "a letter", 3);
            Assert.True(Game.Logic.StepBack());
        }
    }

    [Fact]
    public void An_episode_that_the_build_lacks_is_not_offered()
    {
        TestWorld.Enter("ep1_credits");
        World.Current.Run(5);
        Assert.Equal(Game.EpisodeAvailable("EP2"), World.Current.Find("INT_NEXTEPISODE")!.Get<Collider>()!.Enabled);
        Assert.True(World.Current.Find("INT_BACKTOMENU")!.Get<Collider>()!.Enabled);
    }
}
