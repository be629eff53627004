namespace Lantern.Rooms;

/// <summary>The lord's parlour: two armchairs, tea, and four things to ask about.</summary>
public sealed class ep7_parlour : VillageRoom
{
    static readonly Move smoking = new("Smoking", 5, Pose.Seated, Pose.Seated with { Nod = -8, NearHand = new(40, 10) }, Pose.Seated)
    {
        Loops = true,
        Facing = Facing.Left,
    };

    protected override bool HasInventory => false;

    public override IReadOnlyList<CharacterTemplate> Cast => [Regulars.Lord.Knowing(smoking)];

    protected override void Build()
    {
        Mood = Moods.Claret;
        Backlight(960, 420, 1200);
        Floor();
        At(640, 756, Armchair()).Flat();
        Bystander(660, 760, Regulars.Zizuvuraz, Facing.Right, Pose.Seated).Speaks();
        At(1280, 756, Armchair()).Flip().Flat();
        Spot("1150,420 1360,420 1360,770 1150,770").Talks("ACT_LORD_PARLOUR", "ep7_parlour_questions", new ep7_parlour_actor_lord_Component()).WithoutWalking();
        Topic(At(960, 770, Table(200, 120).Put(Kettle(), 0, 120, .7f)), "TEA");
        Topic(Hang(960, 400, Lake(0, 330)), "PAINTING");
        Topic(Stand(260, Bookcase()), "BOOKS");
        Topic(Stand(1680, Clock()), "CLOCK");
        Spawn<ep7_yard>(660, 800);
        Every(17, "PLAYSFX");
        Every(29, "SFX_TEACUP");
        Every(43, "SFX_TEACUP_2");
        Runs(new ep7_room_parlour_Component { LordSpawnPoint = Point(1260, 760), pause_duration = 1.5f });
    }

    static void Topic(ObjectBuilder thing, string name) =>
        thing
            .Hotspot(
                $"INT_PARLOUR_{name}",
                new ep7_parlour_inspect_activate_questions_Component { SENTENCE = $"PARLOUR_{name}", OPTION_FLAG_NAME = $"PARLOUR_{name}_SEEN" }
            )
            .WithoutWalking();
}
