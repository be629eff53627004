namespace Lantern.Rooms;

/// <summary>Five stone ladies on a terrace at the edge of the cliff, the fifth twice life size, holding a red jar out before the sun.</summary>
public sealed class ep6_garden : ShipshapeRoom
{
    static readonly int[] ladies = [420, 690, 1370, 1620];

    protected override void Build()
    {
        Mood = Ep6HouseMoods.Thrift;
        Depth(back: 660, far: .54f, near: .68f, vanishing: 1060, tone: .16f);
        Terrace();
        LitWay<ep6_backyard>(150, 690, GatePosts(240, 420));
        Lady(1, 1.35f);
        Lady(2, 1.15f);
        Lady(3, 1.15f);
        Lady(4, 1.35f);
        Statue(5, 990, 1.95f)
            .Hotspot(
                "INT_GARDEN_STATUE5",
                new ep6_garden_center_statue_inspect_Component
                {
                    SWITCH = "SWITCH_5_STATE",
                    SENTENCE_POSE_A = "STATUE5_UP",
                    SENTENCE_POSE_B = "STATUE5_DOWN",
                }
            );
        var (holding, empty) = (Ep6Statuary.Cameo(holds: true), Ep6Statuary.Cameo(holds: false));
        Hang(960, 820, holding, "STATUE_CLOSE_LOOK").OverPeople().States(("with_jar", holding), ("without_jar", empty)).FixedToCamera().Prop!.Opacity = .001f; // at exactly 0 its states would show it
        Finds();
        var fountain = At(1790, 770, Ep6Statuary.Fountain(false), "GFX_FOUNTAIN")
            .UsedFrom(1680, 780)
            .States(("NotPushed", Ep6Statuary.Fountain(false)), ("Pushed", Ep6Statuary.Fountain(true)));
        fountain.Hotspot("INT_FOUNTAIN", new ep6_garden_switchs_react_Component { Graphic_Scene_Object = fountain });
        Walk = "110,694 1720,694 1720,835 110,835";
        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        Runs(new ep6_room_Garden_Component { SpawnPoints = Spawns });
    }

    void Terrace()
    {
        Heavens(1130, 330, .36f, .86f);
        Gleam(1130, 360, 1100, 800, .6f);
        Clouds(170, .62f, 4, 6);
        Paste(1130, 330, new Cut().Tone(1).Oval(0, 0, 190), 1);

        Sea(530, 670);
        Gulls(1430, 170, .36f);
        Paste(1060, 662, Balustrade(3600), .46f, .5f);
        Paving(Ground.Slabs, "0,660 1920,660 1920,1080 0,1080", .72f, .34f);
        Shadow(990, 676, Ep6Statuary.Fifth(holds: false), 1.1f, -.5f, depth: .5f);
        Billows(.1f, "-60,-60 330,-60 ~420,40 ~250,110 ~200,260 ~60,330 20,690 -60,690", low: .04f, puff: 30);
        Billows(.1f, "1980,60 ~1860,140 ~1890,300 ~1850,480 1880,670 1980,670", low: .04f, puff: 28);
        Paste(0, 0, Rods(), .1f);
        Front(300, 1040, Grasses(600, 160, 4, wind: .8f));
    }

    /// <summary>From each of the four plinths a rod runs along the ground, back to the house.</summary>
    static Cut Rods() =>
        new Cut().Repeat(4, (rods, i) =>
            rods.Line(4, (ladies[i], -672), (ladies[i] - 14, -682 - i * 7), (-9, -682 - i * 7)).Flame.Oval(ladies[i] - 14, -682 - i * 7, 5).Body.Fuse()
        );

    void Lady(int number, float size) =>
        Statue(number, ladies[number - 1], size)
            .Hotspot(
                $"INT_GARDEN_STATUE{number}",
                new ep6_switch_inspect_Component
                {
                    SWITCH = $"SWITCH_{number}_STATE",
                    SENTENCE_POSE_A = $"STATUE{number}_UP",
                    SENTENCE_POSE_B = $"STATUE{number}_DOWN",
                }
            );

    ObjectBuilder Statue(int number, int x, float size)
    {
        var (up, down) = Ep6Statuary.Poses(number);
        return Hang(x, 676, up, $"GFX_GARDEN_STATUE{number}")
            .Size(size)
            .Tone(.44f)
            .UsedFrom(x - 120 * size, 750)
            .State("PoseA", .1f, up)
            .State("PoseB", .1f, down);
    }

    /// <summary>The knob lies under the compass, so that nobody has the one without the other.</summary>
    void Finds()
    {
        At(1140, 730, Ep6Statuary.Shards(), "broken_vessel").Flat().Hidden();
        var compass = At(1230, 750, Ep6Items.CompassPointing().Sized(.5f), "GFX_COMPASS").Flat().Hidden();
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_COMPASS",
            SOUND_CatchingSoundID = "FX_TAKE",
            SENTENCE_POSTCATCH = "COMPASS_TAKEN",
            DisableAfterCatch = true,
            LookAt = compass,
            Objects_To_Disable = ["GFX_COMPASS"],
            Objects_To_Enable = ["INT_KNOB", "GFX_KNOB"],
        };
        compass.Hotspot("INT_COMPASS", take).TakesTurns();
        At(1230, 750, Ep6Keys.Knob().Sized(.8f), "GFX_KNOB").Flat().Hidden().PickUp("INV_KNOB", "KNOB_TAKEN").TakesTurns();
    }
}
