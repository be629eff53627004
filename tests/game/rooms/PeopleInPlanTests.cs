using System.Numerics;
using static Lantern.Art.Furniture;

namespace Lantern.Tests;

/// <summary>The words with which a plan places people, and lets things be used from afar.</summary>
public sealed class PeopleInPlanTests
{
    static readonly CharacterTemplate smith = new("smith", "Smith", People.Butcher) { Voice = new(1, 0, 0) };

    readonly Forge forge = new();

    public PeopleInPlanTests()
    {
        TestWorld.Open("EP1");
        World.Current.Load([.. forge.Make().Objects]);
        World.Current.Run(.1f);
    }

    static GameManager Game => GameManager.Instance;

    [Fact]
    public void A_double_is_no_character_and_keeps_its_movements_to_itself()
    {
        Assert.Equal("GFX_SMITH", Assert.Single(World.Current.FindAll<Character>()).Object.Name);
        Assert.NotNull(Find("GFX_DOUBLE").Get<Animator>()!.Controller!.Layers[0].Find("Bows"));
        Assert.All([smith.Repertoire, Find("GFX_SMITH").Get<Animator>()!.Controller!], others => Assert.Null(others.Layers[0].Find("Bows")));
    }

    [Fact]
    public void A_movement_leads_into_a_loop_that_is_heard_in_every_round()
    {
        var blows = 0;
        Find("GFX_SMITH").Add<StdCustomEvent>().OnCustomEvent += (_, _) => blows++;
        Find("GFX_SMITH").Get<Animator>()!.Play("Begins");
        World.Current.Run(3.8f);
        Assert.Equal(3, blows);
        Assert.True(PicturesOf("GFX_SMITH").Count > 4);
    }

    [Fact]
    public void Who_kneels_moves_his_mouth_only_while_he_speaks()
    {
        Find("GFX_SMITH").Get<Animator>()!.Play("Kneel");
        World.Current.Run(1.5f);
        Assert.Single(PicturesOf("GFX_SMITH"));
        Game.GameUI.ShowDialogPhrase("Well?", "Smith");
        Assert.True(PicturesOf("GFX_SMITH").Count > 4);
    }

    [Fact]
    public void The_sign_of_his_speaking_comes_down_with_who_kneels()
    {
        var person = smith.Make();
        World.Current.Load(person);
        World.Current.Run(.1f);
        var standing = Overhead();
        person.Get<Animator>()!.Play("Kneel");
        World.Current.Run(1.5f);
        Assert.InRange(Overhead(), .4f * standing, .85f * standing);

        float Overhead() => person.Get<DialogActor>()!.GlobePosition!.LocalPosition.Y;
    }

    [Fact]
    public void Speakers_need_no_hot_spot_and_one_person_can_have_two_talks()
    {
        Assert.Empty(TestWorld.Errors);
        Assert.Equal(("ACT_SMITH", smith.Voice), (Game.Dialogs.GetActor("Smith")!.Object.Name, Game.Dialogs.GetActor("Smith")!.ActorColor));
        Assert.Equal(smith.Voice, Game.Dialogs.GetActor("Brother")!.ActorColor);
        Assert.Empty(Find("GFX_BROTHER").GetAllBelow<Collider>());
    }

    [Fact]
    public void A_door_opens_and_a_target_works_without_a_walk()
    {
        var player = smith.Make();
        World.Current.Load(player);
        Game.Logic.SetPlayerCharacter(player.Get<CharacterPlayerController>());
        player.Get<PathAgent>()!.Enabled = false;
        Game.Logic.EndCutscene();
        var door = Find("DOOR_OUT").Get<Door>()!;
        Game.Logic.ProcessTap(new(640, 400, 0), door.Object.Position, door);
        World.Current.Run(1.5f);
        Assert.False(door.IsClosed);
        Assert.True(Find("CMB_ANVIL").Get<CombinableObject>()!.InmediateCombine);
    }

    [Theory]
    [InlineData(false, "entered")]
    [InlineData(true, "")]
    public void An_area_notices_only_the_player_and_may_do_so_once(bool isExtra, string heard)
    {
        var walker = (smith with { IsExtra = isExtra }).Make();
        World.Current.Load(walker);
        foreach (var x in new[] { 0, 3, 0 })
        {
            walker.Position = Find("TRG_DRAUGHT").Position + new Vector3(x, 0, 0);
            World.Current.Run(.1f);
        }
        Assert.Equal(heard, string.Join(", ", Find("TRG_DRAUGHT").Get<ChainCasesGraph_Component>()!.ExposedVariables.Heard));
    }

    [Fact]
    public void A_hidden_group_hides_its_members() => Assert.False(Find("GFX_STOOL").Get<Renderer>()!.Enabled);

    [Fact]
    public void The_state_that_follows_by_itself_is_the_one_that_is_kept()
    {
        var ended = false;
        Find("GFX_ANVIL").Get<ObjectStates>()!.SetState("Falls", () => ended = true);
        World.Current.Run(1.2f);
        ObjectStates.GetStateFromFlag("GFX_ANVIL", out var kept);
        Assert.Equal(("Lies", true), (kept, ended));
    }

    [Fact]
    public void Steps_under_the_open_sky_do_not_sound_like_boards() => Assert.Equal("FS_EARTH", Find("Room").Get<Room>()!.FloorMaterial);

    static SceneObject Find(string name) => World.Current.Find(name)!;

    /// <summary>Those that are seen within a second.</summary>
    static HashSet<Sprite?> PicturesOf(string name)
    {
        HashSet<Sprite?> seen = [];
        for (var frame = 0; frame < 60; frame++)
        {
            World.Current.Frame();
            seen.Add(Find(name).Get<SpriteRenderer>()!.Sprite);
        }
        return seen;
    }

    sealed class Forge : RoomScene
    {
        protected override void Build()
        {
            Heavens(960, 300, .2f, .8f);
            Floor(Ground.Plain);
            Person(500, 700, smith, name: "GFX_SMITH")
                .Does(new Move("Begins", .5f, Pose.Idle, Pose.Reach) { Then = "Hammers" }, new Move("Hammers", 1, Pose.Reach, Pose.Pick) { Loops = true })
                .Raises("Hammers", .5f, "BLOW")
                .Talks("ACT_SMITH", "first")
                .Talks("ACT_SMITH_LATER", "second");
            Bystander(800, 700, smith, name: "GFX_BROTHER").Speaks("Brother");
            Double(1000, 700, smith, "GFX_DOUBLE", Facing.Left, new Move("Bows", 1, Pose.Idle, Pose.Pick));
            At(1200, 700, Chair(), "GFX_ANVIL")
                .States(("Stands", Chair()), ("Falls", Chair()), ("Lies", Chair()))
                .Then("Falls", "Lies")
                .AcceptsItems("CMB_ANVIL")
                .WithoutWalking();
            Group("STOOLS", At(1400, 700, Chair(), "GFX_STOOL")).Hidden();
            Area("TRG_DRAUGHT", 240, 760, 100, 60, new ChainCasesGraph_Component());
            Stand(1700, Chair(), "DOOR_OUT").LeadsTo<house_hall>().WithoutWalking();
        }
    }
}
