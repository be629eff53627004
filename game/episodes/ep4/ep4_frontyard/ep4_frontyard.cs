/*
 * Builds the yard from back to front: sky and far woods, the grounds, then greenhouse and house on
 * one foot line. Each of the two doors is made of several objects, some of them hidden at first.
 * The react graphs find these by name, play their states and switch them on or off, so names given
 * here must match the names used there.
 */
namespace Lantern.Rooms;

/// <summary>A gable like a giant mantel clock, a slit of light in every window; to its left a bell of black glass against the last of the day.</summary>
public sealed class ep4_frontyard : RoomScene
{
    /// <summary>
    /// The shared foot line of house, greenhouse and gate; Hall and Glass are the middles of the
    /// two buildings.
    /// </summary>
    const float Foot = 700;
    const float Hall = 1640;
    const float Glass = 560;

    protected override void Build()
    {
        (Mood, Width) = (Ep4OutdoorMoods.LastLight, 2600);
        Depth(back: Foot, far: .54f, near: .64f, tone: .1f);
        Glare = .15f;
        Heavens(1000, 600, .34f, 1, stars: 200);
        Clouds(330, .86f, 6);
        Outside(Ep4OutdoorMoods.Rust, FarWoods);
        Parallax(.5f);

        Grounds();
        LeftEdge.UsedFrom(180, 770).LeadsTo<ep4_forest>();
        Greenhouse();
        House();
        Spot("850,60 1200,60 1200,590 890,590 850,340").UsedFrom(1000, 770).Hotspot("INT_LAST_LIGHT");
        At(1070, 744, Ep4Grounds.Sundial()).UsedFrom(1180, 756).Hotspot("INT_SUNDIAL").Refuses(("INV_CLOCKWISE", "HAND_ON_SUNDIAL"));

        // Stays locked until the room graph opens DOOR_FRONTYARD_BACKYARD. Its middle, 2420, is
        // also that of the posts pasted in Grounds.
        Stand(2420, GateWings(300, 480)).UsedFrom(2350, 730).LeadsTo<ep4_backyard>(GateWings(300, 480, open: true), Locked("FRONTYARD_GATE_LOCKED"));
        Runs(new ep4_room_frontyard_Component { Spawpoints = Spawns });
    }

    void FarWoods()
    {
        Billows(.84f, "-60,500 400,470 900,560 1300,540 2000,520 2660,480 2660,760 -60,760", low: .95f, puff: 28);
        Billows(.68f, "-60,420 200,540 800,630 1300,620 2000,640 2660,600 2660,760 -60,760", low: .84f, puff: 34);
    }

    void Grounds()
    {
        Mass(.8f, "-9,696 2609,696 2609,1090 -9,1090", low: .46f);
        // The two shadows leave the ground open between 870 and 1220 at their upper edge, below
        // the last light.
        Shadow("250,698 870,698 700,900 -9,900 -9,800", .35f);
        Shadow("1220,698 2280,698 2609,860 2609,900 1300,900", .35f);
        for (var drift = 0; drift < 4; drift++)
            Paste(300 + drift * 680, 770, Ep4Grounds.Leaves(900, 140, 50, drift, red: true), .2f, .66f);
        Paste(-30, 704, Ep4Grounds.Beech(4), .04f, .9f);
        Paste(120, 70, Ep4Grounds.Leaves(760, 300, 300, 2, red: true), .3f);
        Paste(2420, Foot, GatePosts(320, 520), .1f, .54f);
        Mass(.14f, "2270,500 2326,500 2326,702 2270,702", cover: Cover.Stone);
        Mass(.08f, "2514,500 2609,500 2609,702 2514,702", cover: Cover.Stone);
        FloorMaterial = "FS_GRAVEL";
        Walk = "90,712 2510,712 2510,826 90,826";
    }

    void House()
    {
        Paste(Hall, Foot, Ep4House.Walls(), .45f);
        Gleam(Hall, 560, 900, 620, .5f, warm: true);
        Paste(Hall - 410, Foot, Ivy(520, 3), .1f, .7f);
        Paste(Hall, Foot, Ep4House.Windows(), .14f);
        Paste(Hall, 170, Ep4House.StoppedClock(104).Put(Ep4Grounds.Nest(), 38, 10), .08f)
            .UsedFrom(Hall - 150, 770)
            .Hotspot("INT_GABLE_CLOCK")
            .Refuses(("INV_CLOCKWISE", "HAND_ON_CLOCK"));
        Paste(Hall + 186, Foot - 100, Ep4House.CurtainedWindow(), .14f).UsedFrom(Hall + 110, 730).Hotspot("INT_LIT_WINDOW");
        // Light from the windows spreads away from the middle of the house: the ray at -316 starts
        // at 1640 - 316 = 1324 and ends round 1640 - 474 = 1166.
        foreach (var aside in new[] { -316, -186, 186, 316 })
            Ray($"{Hall + aside - 5},702 {Hall + aside + 5},702 {Hall + aside * 1.5f + 16},860 {Hall + aside * 1.5f - 16},860", .7f, 0, warm: true);

        // the open door takes the place of the shut one when he has knocked
        Stand(Hall, Ep4House.Door(open: 1), "DOOR_FRONTYARD_HALL").Hidden().LeadsTo<ep4_hall>().StandsOpen();
        // Twelve pictures from shut (0 / 11) to open (11 / 11), drawn beforehand so that the
        // animation only has to choose one.
        Cut[] opening = [.. Enumerable.Range(0, 12).Select(step => Ep4House.Door(step / 11f))];
        var door = Stand(Hall, opening[0], "house-door");
        // The eased value from 0 to 1 gives an index from 0 to 11, so this 11 must stay one less
        // than the number of pictures. The last is reached at 1.5 seconds and held until 1.6.
        door.State("Opens", 1.6f, [door.Cue.Looks(time => opening[(int)(11 * Easing.Between(time, 0, 1.5f))])]);
        door.UsedFrom(Hall - 80, 718).Hotspot("INT_HOUSE_DOOR", new ep4_frontyard_hall_door_react_Component());
    }

    void Greenhouse()
    {
        Paste(Glass, Foot, Ep4Glasshouse.FromOutside(), .1f, .56f);
        // The open door stands behind the shut one, and is seen once that has swung aside and been
        // disabled.
        var opening = Stand(Glass, Ep4Glasshouse.Door(open: true));
        var door = Stand(Glass, Ep4Glasshouse.Door(open: false), "greenhouse-door");
        door.State("Opens", .8f, [door.Cue.Swings(Glass - 53, time => 1 - .85f * Easing.Between(time, 0, .8f))]);
        // Makes two spots over the same doorway: a hidden one that leads inside, and one for the
        // barred door. Lifting the bar switches the second off and the first on.
        ObjectBuilder Doorway() => Spot("496,446 624,446 624,700 496,700").UsedFrom(Glass + 30, 720);
        Doorway().LeadsTo<ep4_greenHouse>(null, new ep4_frontyard_greenhouse_disableClosedGfx_Component()).Highlights(opening).Hidden();
        var bar = Hang(Glass, 584, Ep4Glasshouse.Bar(), "wood-closed");
        // The bar rises to 600,530, then drops to 716,616 while it tips over, ending close to
        // where "wood-open" stands at 720.
        bar.State(
            "IsLifted",
            .5f,
            [bar.Cue.Goes((0, Glass, 584), (.2f, Glass + 40, 530), (.5f, 716, 616)).Turns(time => -82 * Easing.Between(time, .15f, .5f))]
        );
        Doorway().Hotspot("INT_GREENHOUSE_DOOR", new ep4_frontyard_greenhouse_door_react_Component()).Highlights(door);

        // the lifted bar keeps clear of the door, or its hot spot would cover the way in
        Stand(720, Ep4Glasshouse.LiftedBar(), "wood-open").UsedFrom(900, 724).Hidden().Hotspot("INT_GREENHOUSE_DOOR_2");
    }
}
