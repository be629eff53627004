using System.Numerics;
using SkiaSharp;
using static Lantern.Art.Furniture;

namespace Lantern.Tests;

/// <summary>What the words of a plan do in a living room.</summary>
public sealed class PlanTests
{
    readonly Cellar cellar = new();

    public PlanTests()
    {
        TestWorld.Open("EP1");
        World.Current.Load([.. cellar.Make().Objects]);
        World.Current.Find<Room>()!.Object.Add(new PlainRoom());
        World.Current.Run(.1f);
    }

    [Fact]
    public void A_camera_that_moves_by_itself_begins_in_the_first_view_and_takes_a_close_up_along()
    {
        Assert.Equal(0, Find("GFX_NOTE").Position.X, 3);
        Find("RoomCamera").Get<Animator>()!.Play("Travel");
        World.Current.Run(2);
        Assert.Equal((2, 0), (Camera.Main!.Object.Position.X, Camera.Main.Object.Position.Y));
        Assert.Equal(2, Find("GFX_NOTE").Position.X, 3);
    }

    [Fact]
    public void A_state_tells_the_graphs_and_leads_to_the_next()
    {
        var chair = Find("GFX_CHAIR");
        List<string> heard = [];
        chair.Add<StdCustomEvent>().OnCustomEvent += (_, told) => heard.Add(((StdCustomEvent.CustomEventArgs)told).Name);
        chair.Get<Animator>()!.Play("Tips");
        World.Current.Run(3.2f);
        Assert.Equal(["TIPPED", "ROCKED", "ROCKED"], heard);
    }

    [Fact]
    public void A_floating_text_fades_by_its_states()
    {
        Find("FT_VOICE").Get<Animator>()!.Play("FadeOut");
        World.Current.Run(1.1f);
        var text = Find("FT_VOICE").Get<FloatingText>()!;
        Assert.Equal((0, 0), (text.TextColor.A, text.ShadowColor.A));
    }

    [Fact]
    public void Papers_come_and_go_as_a_whole()
    {
        var day = ColourAt(20, 20);
        Find("GFX_NIGHT").Get<ObjectDeactivable>()!.SetEnabled(true);
        Assert.NotEqual(day, ColourAt(20, 20));
        Assert.Equal(Moods.Dust, cellar.Picture.Mood);
    }

    [Fact]
    public void The_gap_of_an_arch_is_not_the_arch()
    {
        var arch = Find("INT_ARCH").Get<Collider>()!;
        Assert.True(arch.Contains(InWorld(120, 500)));
        Assert.False(arch.Contains(InWorld(200, 500)));
    }

    [Fact]
    public void Sound_and_snow_are_there_from_the_start()
    {
        Assert.True(Find("GFX_CHAIR").Get<AudioSource>()!.IsPlaying);
        Assert.InRange(Find("SNOW").Get<ParticleEmitter>()!.Particles.Count, 100, 200);
        Assert.Empty(TestWorld.Errors);
    }

    [Fact]
    public void No_plan_lies_where_the_game_does_not_look() =>
        Assert.All(
            typeof(RoomScene)
                .Assembly.GetTypes()
                .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(RoomScene)) || type.IsSubclassOf(typeof(ItemCatalogue)))),
            type => Assert.Equal("Lantern.Rooms", type.Namespace)
        );

    static SceneObject Find(string name) => World.Current.Find(name)!;

    static Vector2 InWorld(float x, float y) => new Vector2(x - 960, 540 - y) / Sprite.Unit;

    /// <summary>Under the interface, which holds the screen black.</summary>
    static SKColor ColourAt(int x, int y)
    {
        World.Current.Find("UICanvas")?.Active = false;
        using var baker = new TextureBaker { Height = 90 };
        baker.Wait(World.Current);
        var drawList = new DrawList(baker);
        drawList.Take(World.Current, 160, 90);
        using var picture = new SKBitmap(160, 90);
        using var canvas = new SKCanvas(picture);
        CanvasRenderer.Lay(canvas, drawList.Commands);
        return picture.GetPixel(x, y);
    }

    sealed class Cellar : RoomScene
    {
        protected override void Build()
        {
            (Mood, Width) = (Moods.Dust, 2400);
            Backlight(960, 300, 900);
            Floor();
            PictureGroup("GFX_NIGHT", () =>
                {
                    Mood = Moods.Mist;
                    Backlight(300, 200, 600, .6f);
                })
                .Hidden();
            Hang(200, 600, Chair(), "INT_ARCH").Hotspot().Within("100,600 100,300 300,300 300,600 260,600 260,340 140,340 140,600");
            At(900, 700, Chair(), "GFX_CHAIR")
                .LoopsSound("FX_DOOR_OPEN", 1500)
                .State("Tips", 1, Chair())
                .Raises("Tips", .5f, "TIPPED")
                .Then("Tips", "Rocks")
                .Loops("Rocks", 1, Chair())
                .Raises("Rocks", .5f, "ROCKED");
            Text(500, 300, name: "FT_VOICE").Fades("FadeOut", 1, 1, 0);
            Particles(960, 0, Weather.Snow(1920), "SNOW");
            Hang(960, 700, Chair(), "GFX_NOTE").FixedToCamera();
            CameraObject.Moves("Travel", 1, 216, 0);
        }
    }
}
